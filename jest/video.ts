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

/** A player that never gets a picture. */
export function useVideoPlayer(_source: unknown, setUp?: (player: object) => void) {
  return useState(() => {
    const player = createPlayer()
    setUp?.(player)
    return player
  })[0]
}
