import { useEffect, useRef } from 'react'
import { AccessibilityInfo } from 'react-native'

/** Plays a clip. With reduced motion, it stays at its first frame, and `finish` is called at once. */
export function usePlayback(clip: object, isPlaying: boolean, play: () => void, finish?: () => void) {
  const latest = useRef({ play, finish })
  latest.current = { play, finish }

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new clip has to be started, too
  useEffect(() => {
    if (!isPlaying) return
    let isActive = true
    AccessibilityInfo.isReduceMotionEnabled()
      .catch(() => false)
      .then(isReduced => {
        if (!isActive) return
        if (isReduced) latest.current.finish?.()
        else latest.current.play()
      })
    return () => {
      isActive = false
    }
  }, [clip, isPlaying])
}
