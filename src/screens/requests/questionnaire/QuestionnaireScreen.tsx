/*
 * Shows a questionnaire as a web page built from stored connection data and the route's ids. The
 * data is read first; then the page loads under a loader and reports back through messages. Those
 * messages end the scene: a cancel leaves it, a save replaces it with a success scene.
 */
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {ContentState, Loader, WebPage} from '@/components'
import {useTranslation} from '@/i18n'
import {useNavigation, useRoute} from '@/scenes'
import {getSerpaneData, type QuestionnaireConnectionData} from '@/storage/session'
import {makeQuestionnairePage} from './questionnairePage'

/** A form of the clinic's form server. */
export function QuestionnaireScreen() {
  const {t} = useTranslation()
  const {formGuid, objId} = useRoute<'Questionnaire'>().params
  const {data, isLoading} = useQuestionnaireData()

  if (!data) {
    return <ContentState isLoading={isLoading} isEmpty emptyText={t('Questionnaire.emptyData')} />
  }
  // Another form or object gives another key, so the page starts anew with its loader shown.
  return (
    <QuestionnairePage
      key={`${formGuid} ${objId}`}
      html={makeQuestionnairePage({...data, formGuid, objId})}
    />
  )
}

function useQuestionnaireData() {
  // Undefined until the read has ended, and an object afterwards even when there is no data. That
  // is how loading differs from empty.
  const [state, setState] = useState<{data?: QuestionnaireConnectionData | null}>()
  useEffect(() => {
    getSerpaneData().then(
      data => setState({data}),
      // A failed read counts as no data.
      () => setState({}),
    )
  }, [])
  return {data: state?.data, isLoading: !state}
}

function QuestionnairePage({html}: {html: string}) {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const [isLoading, setIsLoading] = useState(true)

  // The page also tells 'ready' and 'connected', which change nothing here.
  const receive = (text: string) => {
    const type = readType(text)
    if (type === 'formCreated') setIsLoading(false)
    if (type === 'canceled') navigation.leave()
    if (type === 'saved') {
      navigation.replace('SuccessScreen', {
        title: t('Questionnaire.routeName'),
        text: t('Questionnaire.success'),
      })
    }
  }

  return (
    <View style={styles.page}>
      <WebPage source={{html}} title={t('Questionnaire.routeName')} onMessage={receive} />
      {isLoading && (
        <View style={[StyleSheet.absoluteFill, styles.cover]}>
          <Loader />
        </View>
      )}
    </View>
  )
}

/**
 * A message that isn't JSON, or is JSON null, gives undefined and so matches no case in `receive`.
 */
function readType(text: string): unknown {
  try {
    return JSON.parse(text)?.type
  } catch {
    return undefined
  }
}

/**
 * `pointerEvents: 'none'` lets touches through the loader to the page.
 */
const styles = StyleSheet.create({
  page: {flex: 1},
  cover: {alignItems: 'center', justifyContent: 'center', pointerEvents: 'none'},
})
