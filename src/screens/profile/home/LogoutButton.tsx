/*
 * Shows a logout row and asks in a dialog before it logs out. Pressing the row only sets isAsking,
 * which makes the dialog visible; the destructive action dispatches logOut to the store, and the
 * dialog's onClose puts isAsking back.
 */
import Ionicons from '@expo/vector-icons/Ionicons'
import {useState} from 'react'
import {Dialog, TouchableOpacity} from '@/components'
import {useTranslation} from '@/i18n'
import {logOut, useAppDispatch} from '@/store'
import {AppText, createStylesHook, rem, useTheme} from '@/theme'

export function LogoutButton() {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()
  const dispatch = useAppDispatch()
  const [isAsking, setIsAsking] = useState(false)

  return (
    <>
      <TouchableOpacity onPress={() => setIsAsking(true)} style={styles.row}>
        <Ionicons
          aria-hidden
          name="log-out-outline"
          size={rem(20)}
          color={colors.redBrick}
          style={styles.icon}
        />
        <AppText style={{color: colors.redBrick}}>{t('common.logout')}</AppText>
      </TouchableOpacity>
      <Dialog
        isVisible={isAsking}
        onClose={() => setIsAsking(false)}
        title={t('Profile.logoutConfirmDialog.title')}
        actions={[
          {text: t('Profile.logoutConfirmDialog.cancel'), isBold: true},
          {
            text: t('Profile.logoutConfirmDialog.logout'),
            isDestructive: true,
            // The cancel action has no handler of its own, so this is the one place here that ends
            // the session.
            onPress: () => dispatch(logOut()),
          },
        ]}
      />
    </>
  )
}

/**
 * The icon is a font glyph, so textAlign centres its 20 units in the box that is 36 wide.
 */
const useStyles = createStylesHook(() => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    minHeight: rem(50),
    paddingHorizontal: rem(16),
  },
  icon: {width: rem(36), textAlign: 'center'},
}))
