import type { PickedMedia } from '@platform/photoLibrary'
import {
  IMAGE_MAX_FILE_SIZE,
  SUPPORTED_IMAGE_EXTENSIONS,
  SUPPORTED_VIDEO_EXTENSIONS,
  VIDEO_MAX_FILE_SIZE
} from '../../draft/media/mediaConstants'
import type { PickedFile } from '../uploads/sentFiles'

const rules = {
  image: { largest: IMAGE_MAX_FILE_SIZE, extensions: SUPPORTED_IMAGE_EXTENSIONS, usual: 'image/jpeg' },
  video: { largest: VIDEO_MAX_FILE_SIZE, extensions: SUPPORTED_VIDEO_EXTENSIONS, usual: 'video/mp4' }
} as const

type Picked = Pick<PickedMedia, 'uri' | 'fileName' | 'fileSize' | 'mimeType'>

const typesOfThumbnails = ['image/jpeg', 'image/jpg', 'image/png']

/** Separates the files that the service accepts from those that are too large or have another type. */
export function checkFiles(kind: 'image' | 'video', media: readonly Picked[], isThumbnail = false) {
  const { largest, extensions, usual } = rules[kind]
  const files: PickedFile[] = []
  const refused = { tooLarge: 0, ofOtherKind: 0 }
  for (const { uri, fileName, fileSize = 0, mimeType = usual } of media) {
    const extension = /\.\w+$/.exec(fileName)?.[0].toLowerCase()
    // A phone may leave out the extension.
    const isKnown = !extension || (extensions as readonly string[]).includes(extension)
    const isTaken = isThumbnail ? typesOfThumbnails.includes(mimeType) : isKnown
    if (!isTaken || !mimeType.startsWith(`${kind}/`)) refused.ofOtherKind += 1
    else if (fileSize > largest) refused.tooLarge += 1
    else files.push({ uri, name: fileName, type: mimeType, size: fileSize })
  }
  return { files, refused }
}
