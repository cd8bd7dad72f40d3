import type { CoverMedia } from '@core/agent-profile/AgentProfile'
import { fileToUpload } from '../../parts/pickedFiles'
import { isRemoteUrl } from './isRemoteUrl'

export interface SlideshowFile {
  /** Without its extension. */
  name: string
  /** Its MIME type. */
  type: string
  url: string
}

/** A slide while the agent edits the slideshow. */
export interface SlideshowItem {
  /** The medium's id; a time for a photo that has just been picked. */
  id: number
  /** The agent has removed a stored one: it stays in the list until the slideshow is saved. */
  shouldDelete: boolean
  isCropped: boolean
  /** It has a new file. */
  isModified: boolean
  originalFile: SlideshowFile
  modifiedFile?: SlideshowFile
}

export function toSlideshowFile(address: string): SlideshowFile {
  const { uri, ...file } = fileToUpload(address)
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

/** Whether the slide is stored already. */
export const isExistingItem = ({ originalFile }: SlideshowItem): boolean => isRemoteUrl(originalFile.url)

export const isNewItem = (item: SlideshowItem): boolean => !isExistingItem(item)
