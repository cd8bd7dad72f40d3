import type { BufferOptions } from 'expo-video'
import type { Ref } from 'react'

export interface PictureHandle {
  play(): void
  pause(): void
  /** In seconds. */
  seek(position: number): void
}

export interface Progress {
  isPlaying: boolean
  /** In seconds, like `duration`. */
  position: number
  duration: number
}

export interface PictureProps {
  /** A bundled file or a URL. Browsers ignore `headers`. */
  source: number | string | { uri: string; headers?: Record<string, string> }
  'aria-label'?: string
  /** URL of an image that is shown until the first frame. */
  poster?: string
  contentFit?: 'contain' | 'cover'
  autoPlay?: boolean
  muted?: boolean
  loop?: boolean
  /** Ignored by browsers, like `bufferOptions`. */
  playsInBackground?: boolean
  bufferOptions?: BufferOptions
  hasNativeControls: boolean
  onProgress?: (progress: Progress) => void
  ref?: Ref<PictureHandle>
}
