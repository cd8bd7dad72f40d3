import type { AnimationObject } from 'lottie-react-native'

export interface PlayerProps {
  source: AnimationObject
  /** Starts playback as soon as it is true. */
  autoPlay?: boolean
  loop?: boolean
  /** Called at the end of a clip that doesn't loop. */
  onAnimationFinish?: () => void
}
