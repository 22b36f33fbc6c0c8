const blinking = {
  animationName: {from: {opacity: 0.5}, to: {opacity: 1}},
  animationDuration: '1000ms',
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
} as const

/** The style of an animated view that pulses for as long as it is shown. */
export const useBlinkAnimation = () => ({style: blinking})
