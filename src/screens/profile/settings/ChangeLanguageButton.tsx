/*
 * A settings row that opens a sheet with the languages and switches the app to the one tapped. The
 * current locale decides which row is marked, both for the eye and for screen readers.
 */
import {View} from 'react-native'
import {MenuItem, ModalSheet, useModal} from '@/components'
import {useLanguage, useTranslation} from '@/i18n'

/** Each in its own language, so that whoever is lost in a foreign one finds back. */
const LANGUAGES = [
  {code: 'en', name: 'English'},
  {code: 'ru', name: 'Русский'},
  {code: 'fr', name: 'Français'},
] as const

export function ChangeLanguageButton() {
  const {t} = useTranslation()
  const {locale, setLanguage} = useLanguage()
  const {modalId, showModal, closeModal} = useModal()
  return (
    <>
      <MenuItem title={t('Settings.appLanguage')} onPress={showModal} leftIcon="language-outline" />
      <ModalSheet id={modalId}>
        <View>
          {LANGUAGES.map(({code, name}, index) => (
            <MenuItem
              key={code}
              title={name}
              arrow={false}
              indicator={code === locale}
              divider={index < LANGUAGES.length - 1}
              accessibilityState={{selected: code === locale}}
              onPress={() => {
                // A tap on the current language changes nothing and leaves the sheet open. Any
                // other choice is set first, and then the sheet closes.
                if (code === locale) return
                setLanguage(code)
                closeModal()
              }}
            />
          ))}
        </View>
      </ModalSheet>
    </>
  )
}
