/*
 * Explains to a patient without a medical card how to get one, in three steps and with one button.
 * The brand's config chooses between two ways, a call to the clinic or a visit to a branch, and
 * each way has its own texts and its own target for the button. The page scrolls, so the caller's
 * refresh control works here and can bring in a card that has been created meanwhile.
 */
import type {ReactElement} from 'react'
import {View} from 'react-native'
import {emptyMedCardSvg} from '@/assets/illustrations'
import {
  Drawing,
  GradientButton,
  type RefreshControlProps,
  VirtualizedScrollView,
} from '@/components'
import brandConfig from '@/config/brandConfig'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {AppText, createStylesHook, rem, theme} from '@/theme'
import {openOutside} from '@/utils/openAddress'

interface MedCardNotCreatedProps {
  refreshControl: ReactElement<RefreshControlProps>
}

/** How a patient without a card gets one: by a phone call, or at a branch. */
export function MedCardNotCreated({refreshControl}: MedCardNotCreatedProps) {
  const styles = useStyles()
  return (
    <VirtualizedScrollView refreshControl={refreshControl} contentContainerStyle={styles.page}>
      <Drawing xml={emptyMedCardSvg} width="100%" height={rem(150)} style={styles.picture} />
      {brandConfig.abilities.is_medcard_activation_by_phone_call_available ? (
        <ByPhone />
      ) : (
        <AtBranch />
      )}
    </VirtualizedScrollView>
  )
}

/**
 * A fragment, as in AtBranch: its children become direct children of the page, whose gap spaces
 * them. A View around them would take that gap away.
 */
function ByPhone() {
  const {t} = useTranslation()
  return (
    <>
      <AppText>{t('MedCard.notCreated.step1.phone')}</AppText>
      <AppText>{t('MedCard.notCreated.step2.phone')}</AppText>
      <AppText>{t('MedCard.notCreated.step3.phone')}</AppText>
      <GradientButton onPress={() => openOutside(`tel:${brandConfig.clinic_phone}`)}>
        {t('MedCard.notCreated.button.phone')}
      </GradientButton>
    </>
  )
}

function AtBranch() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const styles = useStyles()
  // The place in this array gives the number in the badge, index 0 showing 1. The texts are also
  // the keys of the rows, so no two of them may be equal.
  const steps = [
    t('MedCard.notCreated.step1'),
    t('MedCard.notCreated.step2'),
    t('MedCard.notCreated.step3'),
  ]
  return (
    <>
      {steps.map((step, index) => (
        <View key={step} style={styles.step}>
          <View style={styles.badge}>
            <AppText align="center" style={styles.number}>
              {index + 1}
            </AppText>
          </View>
          <AppText autoLinkPhone style={styles.text}>
            {step}
          </AppText>
        </View>
      ))}
      <GradientButton onPress={() => navigation.navigate('Clinics')}>
        {t('MedCard.notCreated.button')}
      </GradientButton>
    </>
  )
}

/**
 * The badge is a circle because its radius, rem(12), is half its side of rem(24); change them
 * together. The step's text takes the rest of the row, so a long one wraps beside the badge.
 */
const useStyles = createStylesHook(colors => ({
  page: {flexGrow: 1, gap: rem(24), padding: theme.screenHSpace},
  picture: {marginVertical: rem(12)},
  step: {flexDirection: 'row', gap: rem(12)},
  badge: {
    width: rem(24),
    height: rem(24),
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.basedBlue,
    borderRadius: rem(12),
  },
  number: {color: colors.basedBlue},
  text: {flex: 1},
}))
