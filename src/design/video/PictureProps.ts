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
