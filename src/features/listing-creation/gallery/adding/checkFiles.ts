import type { PickedMedia } from '@platform/photos/photoLibrary'
import type { PickedFile } from '../../draft/media/fileKeyOf'
import {
  IMAGE_MAX_FILE_SIZE,
  SUPPORTED_IMAGE_EXTENSIONS,
  SUPPORTED_VIDEO_EXTENSIONS,
  VIDEO_MAX_FILE_SIZE
} from '../../draft/media/mediaConstants'

const rules = {
  image: { maxSize: IMAGE_MAX_FILE_SIZE, extensions: SUPPORTED_IMAGE_EXTENSIONS, defaultType: 'image/jpeg' },
  video: { maxSize: VIDEO_MAX_FILE_SIZE, extensions: SUPPORTED_VIDEO_EXTENSIONS, defaultType: 'video/mp4' }
} as const

type Picked = Pick<PickedMedia, 'uri' | 'fileName' | 'fileSize' | 'mimeType'>

const thumbnailTypes = ['image/jpeg', 'image/jpg', 'image/png']

/** Separates the files that the service accepts from those that are too large or have an unsupported type. */
export function checkFiles(kind: 'image' | 'video', media: readonly Picked[], isThumbnail = false) {
  const { maxSize, extensions, defaultType } = rules[kind]
  const files: PickedFile[] = []
  const rejected = { tooLarge: 0, wrongType: 0 }
  for (const { uri, fileName, fileSize = 0, mimeType = defaultType } of media) {
    const extension = /\.\w+$/.exec(fileName)?.[0].toLowerCase()
    // Some phones leave out the file extension.
    const isKnown = !extension || (extensions as readonly string[]).includes(extension)
    const isAccepted = isThumbnail ? thumbnailTypes.includes(mimeType) : isKnown
    if (!isAccepted || !mimeType.startsWith(`${kind}/`)) rejected.wrongType += 1
    else if (fileSize > maxSize) rejected.tooLarge += 1
    else files.push({ uri, name: fileName, type: mimeType, size: fileSize })
  }
  return { files, rejected }
}
