/*
 * Replaces video playback by a player whose methods do nothing.
 */
import { useState } from 'react'

const createPlayer = () => ({
  playing: false,
  currentTime: 0,
  duration: 0,
  play() {},
  pause() {},
  replay() {},
  addListener: () => ({ remove() {} })
})

export const VideoView = 'VideoView'

/** Returns a player that never shows a frame. */
export function useVideoPlayer(_source: unknown, setUp?: (player: object) => void) {
  // The initializer runs at mounting, so re-renders keep the player and don't repeat `setUp`.
  return useState(() => {
    const player = createPlayer()
    setUp?.(player)
    return player
  })[0]
}
