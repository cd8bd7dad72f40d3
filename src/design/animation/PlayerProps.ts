import type { AnimationObject } from 'lottie-react-native'

export interface PlayerProps {
  source: AnimationObject
  /** Plays as soon as it is true. */
  autoPlay?: boolean
  loop?: boolean
  /** Called when a clip that does not loop has come to its end. */
  onAnimationFinish?: () => void
}
