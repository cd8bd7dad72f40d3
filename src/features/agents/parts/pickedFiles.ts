import type { LocalFile } from '@platform/files/LocalFile'
import { photoLibrary } from '@platform/photos/photoLibrary'
import { MediaTypes } from '@service/media/mediaCodes'
import { getMimeType } from './uploadTypes'

/** Details of a file that a picker returns. */
export interface PickedFile {
  name: string
  /** MIME type. */
  type?: string
  /** In bytes. */
  size?: number
}

const files = new Map<string, PickedFile>()

/**
 * Stores the picker's details of a file, because in a browser, the URI contains neither the file's name nor its type.
 */
export const rememberPickedFile = (uri: string, file: PickedFile): void => {
  files.set(uri, file)
}

/** Stores the name and type of an image that `cropPicture` has created. */
export function rememberCroppedFile(uri: string, name: string): void {
  const isPng = /\.png$/i.test(uri)
  rememberPickedFile(uri, { name: `${name}.${isPng ? 'png' : 'jpg'}`, type: isPng ? 'image/png' : 'image/jpeg' })
}

/** Lets the agent pick media from the phone's library, and stores their details. */
export const pickMedia: typeof photoLibrary.pick = async options => {
  const picked = await photoLibrary.pick(options)
  for (const { uri, fileName, fileSize, mimeType } of picked.media) {
    rememberPickedFile(uri, { name: fileName, type: mimeType, size: fileSize })
  }
  return picked
}

/** Returns the last part of a URI's path. Removes the query from URLs. */
const lastPart = (uri: string) => {
  const path = /^https?:/.test(uri) ? uri.replace(/[?#].*/s, '') : uri
  return path.slice(path.lastIndexOf('/') + 1)
}

/** Returns the details of a picked file. For other files, returns only a name, which is taken from the URI. */
export const pickedFile = (uri: string): PickedFile => files.get(uri) ?? { name: lastPart(uri) }

/** Splits the name of a picked file. `name` has no extension. `extension` is empty if there is none. */
export function parseFileInfo(uri: string) {
  const { name: fileName } = pickedFile(uri)
  const dot = fileName.lastIndexOf('.')
  if (dot < 0) return { fileName, name: fileName, extension: '' }
  return { fileName, name: fileName.slice(0, dot), extension: fileName.slice(dot + 1) }
}

/** Returns the extension in lower case, without the dot. Empty if there is none. */
export const pickedFileExtension = (uri: string): string => parseFileInfo(uri).extension.toLowerCase()

/** Returns the file in the format that upload requests need. */
export function fileToUpload(uri: string, mediaType: string = MediaTypes.Image): LocalFile {
  const { name, extension } = parseFileInfo(uri)
  return { uri, name, type: pickedFile(uri).type || getMimeType(extension, mediaType) }
}
