import { useEffect, useRef } from 'react'
import { AccessibilityInfo } from 'react-native'

/** Who asked for less motion sees the first picture, and what waits for the end goes on at once. */
export function usePlayback(clip: object, isPlaying: boolean, play: () => void, finish?: () => void) {
  const newest = useRef({ play, finish })
  newest.current = { play, finish }

  // biome-ignore lint/correctness/useExhaustiveDependencies: another clip plays from its beginning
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
