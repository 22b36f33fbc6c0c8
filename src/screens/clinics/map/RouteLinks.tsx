import {useEffect, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {Image, TouchableOpacity} from '@/components'
import {useTranslation} from '@/i18n'
import {openLink} from '@/platform/links'
import {AppText, rem, theme} from '@/theme'
import {type Destination, getAvailableMaps, makeRouteLink, type RouteApp} from './routeApps'

/** The phone's apps that can bring the patient to a clinic. */
export function RouteLinks(destination: Destination) {
  const {t} = useTranslation()
  const [apps, setApps] = useState<RouteApp[]>([])

  useEffect(() => {
    let isShown = true
    getAvailableMaps().then(available => isShown && setApps(available))
    return () => {
      isShown = false
    }
  }, [])

  return (
    <View style={styles.container}>
      <AppText type="h4" align="center" role="heading">
        {t('ClinicsMap.routeText')}
      </AppText>
      {apps.length === 0 && (
        <AppText type="bodySecondary" align="center">
          {t('ClinicsMap.emptyMapApps')}
        </AppText>
      )}
      <ScrollView style={styles.scroll} contentContainerStyle={styles.grid}>
        {apps.map(app => (
          <TouchableOpacity
            key={app.name}
            accessibilityLabel={app.title.replace('\n', ' ')}
            // An app that was removed meanwhile doesn't open. That needs no message.
            onPress={() => openLink(makeRouteLink(app, destination)).catch(() => {})}
            style={styles.app}
          >
            <Image source={app.icon} style={styles.icon} />
            <AppText type="caption" align="center">
              {app.title}
            </AppText>
          </TouchableOpacity>
        ))}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  container: {gap: rem(16), padding: theme.screenHSpace},
  scroll: {maxHeight: 300},
  grid: {flexDirection: 'row', flexWrap: 'wrap'},
  app: {alignItems: 'center', width: '25%', paddingVertical: rem(8), gap: rem(6)},
  icon: {width: 40, height: 40},
})
