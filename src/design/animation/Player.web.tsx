import lottie, { type AnimationItem } from 'lottie-web/build/player/lottie_light'
import { useEffect, useRef } from 'react'
import type { PlayerProps } from './PlayerProps'
import { usePlayback } from './usePlayback'

/** Lottie player for browsers, where the native player's library would download its engine from a third party. */
export function Player({ source, autoPlay = true, loop = true, onAnimationFinish }: PlayerProps) {
  const frame = useRef<HTMLDivElement>(null)
  const clip = useRef<AnimationItem>(null)
  const finish = useRef(onAnimationFinish)
  finish.current = onAnimationFinish

  useEffect(() => {
    const item = lottie.loadAnimation({
      container: frame.current!,
      renderer: 'svg',
      loop,
      autoplay: false,
      // Copy the clip, because the player modifies it.
      animationData: structuredClone(source)
    })
    item.addEventListener('complete', () => finish.current?.())
    clip.current = item
    return () => item.destroy()
  }, [source, loop])
  usePlayback(source, autoPlay, () => clip.current?.play(), loop ? undefined : onAnimationFinish)

  return <div ref={frame} style={{ width: '100%', height: '100%' }} />
}
