import type { AnimationObject } from 'lottie-react-native'

export interface PlayerProps {
  source: AnimationObject
  /** Starts playback when this becomes true. */
  autoPlay?: boolean
  loop?: boolean
  /** Called at the end of a clip that doesn't loop. */
  onAnimationFinish?: () => void
}
