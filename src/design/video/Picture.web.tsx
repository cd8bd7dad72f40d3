import { useImperativeHandle, useRef } from 'react'
import type { PictureProps } from './PictureProps'

/** Video player for browsers, where the native player would support neither a poster nor a label. */
export function Picture(props: PictureProps) {
  const { source, poster, contentFit = 'contain', hasNativeControls, onProgress, ref, 'aria-label': label } = props
  const { autoPlay = false, muted = false, loop = false } = props
  const video = useRef<HTMLVideoElement>(null)

  useImperativeHandle(
    ref,
    () => ({
      // Ignore errors: if the browser refuses to play, the video stays paused, and the controls show that.
      play: () => void video.current?.play().catch(() => undefined),
      pause: () => video.current?.pause(),
      seek(position) {
        if (video.current) video.current.currentTime = position
      }
    }),
    []
  )
  const report = () => {
    const { paused, ended, currentTime, duration } = video.current!
    onProgress?.({ isPlaying: !paused && !ended, position: currentTime, duration: duration || 0 })
  }

  return (
    <video
      ref={video}
      src={typeof source === 'object' ? source.uri : String(source)}
      aria-label={label}
      poster={poster}
      controls={hasNativeControls}
      autoPlay={autoPlay}
      muted={muted}
      loop={loop}
      playsInline
      preload="metadata"
      onPlay={report}
      onPause={report}
      onTimeUpdate={report}
      onDurationChange={report}
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: contentFit }}
    />
  )
}
