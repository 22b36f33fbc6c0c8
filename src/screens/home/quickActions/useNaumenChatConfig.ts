import {useState} from 'react'
import {useNaumenApiChatToken} from '@/api'
import {brandLayerConfig} from '@/config/brandConfig'
import type {OperatorChatConfig} from '@/platform/operatorChat.types'
import {getFcmToken} from '@/storage/deviceFlags'
import {fonts, useTheme} from '@/theme'

/** All that the operators' own service wants; nothing while a part of it is missing. */
export function useNaumenChatConfig(): OperatorChatConfig | undefined {
  const {colors} = useTheme()
  const [appPushId] = useState(getFcmToken)
  const token = useNaumenApiChatToken()
  const {naumen_chat: service} = brandLayerConfig
  if (!service || !appPushId || !token) return undefined

  return {
    apiHost: service.apiHost,
    wsHost: service.wsHost,
    showcaseId: service.showcaseId,
    appPushId,
    authData: {token},
    iosTheme: {
      primaryColor: colors.basedBlue,
      backgroundColor: colors.white,
      userMessageBubbleColor: colors.basedBlue,
      userMessageTextColor: colors.white,
      operatorMessageBubbleColor: colors.extraLightGrey,
      operatorMessageTextColor: colors.black,
      navigationBarColor: colors.basedBlue,
      navigationBarTextColor: colors.white,
      fontFamily: fonts.regular,
      fileIconColor: colors.basedBlue,
      fileIconBackgroundColor: colors.blueWarm,
    },
  }
}
