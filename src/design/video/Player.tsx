import { useRef, useState } from 'react'
import { Controls } from './Controls'
import { Picture } from './Picture'
import type { PictureHandle, PictureProps } from './PictureProps'

export interface PlayerProps extends Omit<PictureProps, 'ref' | 'hasNativeControls' | 'onProgress'> {
  /** "full" shows the native controls, "simple" only a play button and a position slider. */
  controls?: 'full' | 'simple' | 'none'
}

export function Player({ controls = 'full', ...rest }: PlayerProps) {
  const picture = useRef<PictureHandle>(null)
  const [progress, setProgress] = useState({ isPlaying: false, position: 0, duration: 0 })
  const isSimple = controls === 'simple'
  return (
    <>
      <Picture
        {...rest}
        ref={picture}
        hasNativeControls={controls === 'full'}
        onProgress={isSimple ? setProgress : undefined}
      />
      {isSimple && (
        <Controls
          {...progress}
          onToggle={() => (progress.isPlaying ? picture.current?.pause() : picture.current?.play())}
          onSeek={position => picture.current?.seek(position)}
        />
      )}
    </>
  )
}
