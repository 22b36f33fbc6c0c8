import {useRef, useState} from 'react'
import {ScrollView, View} from 'react-native'
import {makeApiImageUri, useFaq} from '@/api'
import type {FaqItem} from '@/api/schema'
import {ContentState, Markdown, TouchableOpacity} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, borderRadius, createStylesHook, rem, TavIcon, theme} from '@/theme'
import {groupBy} from '@/utils/groupBy'
import {completeAddress, openAddress} from '@/utils/openAddress'

/** Time for the former group to close: after that, the place to scroll to is final. */
const CLOSE_TIME = 200

/** The clinic's questions and answers, one topic open at a time. */
export function FaqScreen() {
  const {t} = useTranslation()
  const styles = useStyles()
  const {data, isFetching, error, refetch} = useFaq()
  const [openTopic, setOpenTopic] = useState<string>()
  const page = useRef<ScrollView>(null)
  const places = useRef(new Map<string, number>())

  const toggle = (topic: string) => {
    if (topic === openTopic) return setOpenTopic(undefined)
    setOpenTopic(topic)
    setTimeout(
      () => page.current?.scrollTo({y: (places.current.get(topic) ?? 0) - rem(16)}),
      CLOSE_TIME,
    )
  }

  if (!data?.length) {
    return (
      <ContentState
        isLoading={isFetching && !data}
        error={error}
        onRetry={refetch}
        isEmpty
        emptyText={t('emptyList')}
      />
    )
  }
  return (
    <ScrollView ref={page} contentContainerStyle={styles.page}>
      {groupByTopic(data).map(([topic, questions]) => (
        <View
          key={topic}
          onLayout={({nativeEvent}) => places.current.set(topic, nativeEvent.layout.y)}
          style={styles.group}
        >
          <TouchableOpacity
            accessibilityState={{expanded: topic === openTopic}}
            onPress={() => toggle(topic)}
            style={styles.header}
          >
            <AppText type="h1" hasLittleSpace style={styles.topic}>
              {topic}
            </AppText>
            <TavIcon name={topic === openTopic ? 'close' : 'add'} style={styles.icon} />
          </TouchableOpacity>
          {topic === openTopic &&
            questions.map((item, index) => (
              <FaqItemView key={item.zevudevIzuFaqId ?? index} item={item} />
            ))}
        </View>
      ))}
    </ScrollView>
  )
}

function FaqItemView({item: {question, answer = ''}}: {item: FaqItem}) {
  const styles = useStyles()
  return (
    <View style={styles.question}>
      <AppText type="h3">{question}</AppText>
      <Markdown text={fixImageRelativeToAbsolutePath(answer)} onLinkPress={openAnswerLink} />
    </View>
  )
}

/** An answer leads to a page, a letter or a call, never into another app or a scene of this one. */
export function openAnswerLink(link: string) {
  const address = completeAddress(link)
  if (/^(https?|mailto|tel):/i.test(address)) openAddress(address)
}

export const groupByTopic = (items: FaqItem[]) =>
  groupBy(items, ({questionGroup}) => questionGroup || 'other')

/** Pictures of an answer lie on the clinic's server, and stand on a line of their own. */
export const fixImageRelativeToAbsolutePath = (answer: string) =>
  answer.replace(
    /!\[([^\]]+)\]\(([^)]+)\)/g,
    (_image, description, path) => `\r\n![${description}](${makeApiImageUri(path)})\r\n`,
  )

const useStyles = createStylesHook(colors => ({
  page: {gap: rem(16), padding: theme.screenHSpace, paddingBottom: rem(45)},
  group: {gap: rem(16)},
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    padding: rem(16),
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: borderRadius.card,
    backgroundColor: colors.extraLightBlue,
  },
  topic: {flex: 1},
  icon: {fontSize: rem(14), color: colors.grey},
  question: {gap: rem(8)},
}))
