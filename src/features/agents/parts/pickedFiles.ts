import type { LocalFile } from '@platform/LocalFile'
import { photoLibrary } from '@platform/photoLibrary'
import { MediaTypes } from '@service/media/mediaCodes'
import { getMimeType } from './uploadTypes'

/** What a picker knows about a file. */
export interface PickedFile {
  name: string
  /** MIME type. */
  type?: string
  /** In bytes. */
  size?: number
}

const files = new Map<string, PickedFile>()

/** Remembers the picker's details, because in a browser, a file's URI has neither its name nor its type. */
export const rememberPickedFile = (uri: string, file: PickedFile): void => {
  files.set(uri, file)
}

/** Remembers the details of an image that `cropPicture` has stored. */
export function rememberCroppedFile(uri: string, name: string): void {
  const isPng = /\.png$/i.test(uri)
  rememberPickedFile(uri, { name: `${name}.${isPng ? 'png' : 'jpg'}`, type: isPng ? 'image/png' : 'image/jpeg' })
}

/** Picks media from the phone's library, and remembers their details. */
export const pickMedia: typeof photoLibrary.pick = async options => {
  const picked = await photoLibrary.pick(options)
  for (const { uri, fileName, fileSize, mimeType } of picked.media) {
    rememberPickedFile(uri, { name: fileName, type: mimeType, size: fileSize })
  }
  return picked
}

/** Returns the last part of the path. The query of a web address doesn't belong to it. */
const lastPart = (uri: string) => {
  const path = /^https?:/.test(uri) ? uri.replace(/[?#].*/s, '') : uri
  return path.slice(path.lastIndexOf('/') + 1)
}

/** Returns the known details of a file. Files that weren't picked are named after their URI. */
export const pickedFile = (uri: string): PickedFile => files.get(uri) ?? { name: lastPart(uri) }

/** `name` has no extension. `extension` is empty if there is none. */
export function parseFileInfo(uri: string) {
  const { name: fileName } = pickedFile(uri)
  const dot = fileName.lastIndexOf('.')
  if (dot < 0) return { fileName, name: fileName, extension: '' }
  return { fileName, name: fileName.slice(0, dot), extension: fileName.slice(dot + 1) }
}

/** Returns the extension in lower case, without the dot. Empty if there is none. */
export const pickedFileExtension = (uri: string): string => parseFileInfo(uri).extension.toLowerCase()

/** Returns the file as forms need it. */
export function fileToUpload(uri: string, mediaType: string = MediaTypes.Image): LocalFile {
  const { name, extension } = parseFileInfo(uri)
  return { uri, name, type: pickedFile(uri).type || getMimeType(extension, mediaType) }
}
