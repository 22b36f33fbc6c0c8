/*
 * Gives four fixed SVG strings a component each, without props, and sends them through one wrapper
 * so that sizing is decided in a single place.
 */
import {SvgXml} from 'react-native-svg'
import {onboardingBookingSvg} from './onboardingBooking'
import {onboardingChatSvg} from './onboardingChat'
import {onboardingFamilySvg} from './onboardingFamily'
import {onboardingWelcomeSvg} from './onboardingWelcome'

/** As high as it was drawn, and smaller where the window is narrower. */
function OnboardingImage({xml}: {xml: string}) {
  // The prop replaces the width in the markup, but the markup's own height still applies, and the
  // viewBox fits the drawing inside that box.
  return <SvgXml xml={xml} width="100%" />
}

export const OnboardingPicture1 = () => <OnboardingImage xml={onboardingWelcomeSvg} />
export const OnboardingPicture2 = () => <OnboardingImage xml={onboardingBookingSvg} />
export const OnboardingPicture3 = () => <OnboardingImage xml={onboardingChatSvg} />
export const OnboardingPicture4 = () => <OnboardingImage xml={onboardingFamilySvg} />
