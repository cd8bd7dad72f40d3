import { useEffect, useRef } from 'react'
import { AccessibilityInfo } from 'react-native'

/** Plays a clip. With reduced motion, it stays at its first frame, and `finish` is called at once. */
export function usePlayback(clip: object, isPlaying: boolean, play: () => void, finish?: () => void) {
  const newest = useRef({ play, finish })
  newest.current = { play, finish }

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new clip has to be started, too
  useEffect(() => {
    if (!isPlaying) return
    let isWanted = true
    AccessibilityInfo.isReduceMotionEnabled()
      .catch(() => false)
      .then(isReduced => {
        if (!isWanted) return
        if (isReduced) newest.current.finish?.()
        else newest.current.play()
      })
    return () => {
      isWanted = false
    }
  }, [clip, isPlaying])
}
