import {ImpactFeedbackStyle, impactAsync} from 'expo-haptics'

/** A light tap under the finger, where the device can. */
export const tapLightly = () => impactAsync(ImpactFeedbackStyle.Light).catch(() => {})
