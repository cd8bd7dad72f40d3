import LottieView, { type AnimationObject } from 'lottie-react-native'
import { type ComponentRef, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { usePlayback } from './usePlayback'

export interface PlayerProps {
  source: AnimationObject
  /** Plays as soon as it is true. */
  autoPlay?: boolean
  loop?: boolean
  /** Called when a clip that does not loop has come to its end. */
  onAnimationFinish?: () => void
}

export function Player({ source, autoPlay = true, loop = true, onAnimationFinish }: PlayerProps) {
  const view = useRef<ComponentRef<typeof LottieView>>(null)
  usePlayback(source, autoPlay, () => view.current?.play(), loop ? undefined : onAnimationFinish)
  return (
    <LottieView
      ref={view}
      source={source}
      loop={loop}
      onAnimationFinish={isCancelled => !isCancelled && onAnimationFinish?.()}
      style={StyleSheet.absoluteFill}
    />
  )
}
