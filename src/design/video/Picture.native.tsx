import { useEventListener } from 'expo'
import { Image } from 'expo-image'
import { type BufferOptions, useVideoPlayer, VideoView } from 'expo-video'
import { type Ref, useEffect, useImperativeHandle, useState } from 'react'
import { StyleSheet, View } from 'react-native'

export interface PictureHandle {
  play(): void
  pause(): void
  /** In seconds. */
  seek(position: number): void
}

export interface Progress {
  isPlaying: boolean
  /** In seconds, as the duration. */
  position: number
  duration: number
}

export interface PictureProps {
  /** A bundled file, or one at an address. A browser sends headers of its own. */
  source: number | string | { uri: string; headers?: Record<string, string> }
  /** Names the video to screen readers. */
  'aria-label'?: string
  /** The address of a picture that stands there until the video has one. */
  poster?: string
  contentFit?: 'contain' | 'cover'
  autoPlay?: boolean
  muted?: boolean
  loop?: boolean
  /** Browsers decide that by themselves, as they do how much to load ahead. */
  playsInBackground?: boolean
  bufferOptions?: BufferOptions
  hasOwnControls: boolean
  onProgress?: (progress: Progress) => void
  ref?: Ref<PictureHandle>
}

export function Picture(props: PictureProps) {
  const { source, poster, contentFit = 'contain', hasOwnControls, onProgress, ref, 'aria-label': label } = props
  const { autoPlay = false, muted = false, loop = false, playsInBackground = false, bufferOptions } = props
  const [isDrawn, setDrawn] = useState(false)
  const player = useVideoPlayer(source, created => {
    created.muted = muted
    if (bufferOptions) created.bufferOptions = bufferOptions
    created.timeUpdateEventInterval = onProgress ? 0.25 : 0
    if (autoPlay) created.play()
  })
  useEffect(() => {
    Object.assign(player, { muted, loop, staysActiveInBackground: playsInBackground })
  }, [player, muted, loop, playsInBackground])

  const report = (isPlaying = player.playing) =>
    onProgress?.({ isPlaying, position: player.currentTime, duration: player.duration })
  useEventListener(player, 'playingChange', ({ isPlaying }) => report(isPlaying))
  useEventListener(player, 'timeUpdate', () => report())
  useEventListener(player, 'sourceLoad', () => report())

  useImperativeHandle(
    ref,
    () => ({
      play() {
        if (player.duration > 0 && player.currentTime >= player.duration) player.replay()
        else player.play()
      },
      pause: () => player.pause(),
      seek(position) {
        player.currentTime = position
      }
    }),
    [player]
  )

  return (
    <View style={StyleSheet.absoluteFill}>
      <VideoView
        // The compiler reads the package's types for browsers.
        player={player as never}
        nativeControls={hasOwnControls}
        contentFit={contentFit}
        accessible={!hasOwnControls}
        accessibilityLabel={label}
        onFirstFrameRender={() => setDrawn(true)}
        style={StyleSheet.absoluteFill}
      />
      {poster && !isDrawn && <Image source={{ uri: poster }} contentFit={contentFit} style={StyleSheet.absoluteFill} />}
    </View>
  )
}
