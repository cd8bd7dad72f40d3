import type { CoverMedia } from '@core/agent-profile/AgentProfile'
import { fileToUpload } from '../../parts/pickedFiles'
import { isRemoteUrl } from './isRemoteUrl'

export interface SlideshowFile {
  /** File name without its extension. */
  name: string
  /** MIME type. */
  type: string
  url: string
}

/** A slide while the slideshow is being edited. */
export interface SlideshowItem {
  /** Media ID, or a timestamp for a newly picked photo. */
  id: number
  /** Set if the agent has removed a stored slide, which stays in the list until the slideshow is saved. */
  shouldDelete: boolean
  isCropped: boolean
  /** Whether the slide has a new file. */
  isModified: boolean
  originalFile: SlideshowFile
  modifiedFile?: SlideshowFile
}

export function toSlideshowFile(url: string): SlideshowFile {
  const { uri, ...file } = fileToUpload(url)
  return { ...file, url: uri }
}

export function featureImageToItem(media: CoverMedia, position: number): SlideshowItem {
  const { mediaId, mediaUrl, originalFileUrl, modifiedFileUrl } = media
  return {
    id: mediaId ?? Date.now() + position,
    shouldDelete: false,
    isCropped: false,
    isModified: false,
    originalFile: toSlideshowFile(originalFileUrl || mediaUrl),
    modifiedFile: toSlideshowFile(modifiedFileUrl || mediaUrl)
  }
}

export const getItemDisplayUrl = ({ modifiedFile, originalFile }: SlideshowItem): string =>
  modifiedFile?.url || originalFile.url

/** Whether the slide is already stored. */
export const isExistingItem = ({ originalFile }: SlideshowItem): boolean => isRemoteUrl(originalFile.url)

export const isNewItem = (item: SlideshowItem): boolean => !isExistingItem(item)
