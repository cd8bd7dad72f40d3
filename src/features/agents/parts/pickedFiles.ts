import type { LocalFile } from '@platform/LocalFile'
import { photoLibrary } from '@platform/photoLibrary'
import { MediaTypes } from '@service/media/mediaCodes'
import { getMimeType } from './uploadTypes'

/** What a picker knows of a file. */
export interface PickedFile {
  name: string
  /** Its MIME type. */
  type?: string
  /** In bytes. */
  size?: number
}

const files = new Map<string, PickedFile>()

/** Keeps what the picker has said: in a browser, a file's address tells neither its name nor its type. */
export const keepPickedFile = (uri: string, file: PickedFile): void => {
  files.set(uri, file)
}

/** The same of what `cropPicture` has stored. */
export function keepCroppedFile(uri: string, name: string): void {
  const isPng = /\.png$/i.test(uri)
  keepPickedFile(uri, { name: `${name}.${isPng ? 'png' : 'jpg'}`, type: isPng ? 'image/png' : 'image/jpeg' })
}

/** As the phone's library gives them; what it knows of them is kept. */
export const pickMedia: typeof photoLibrary.pick = async options => {
  const picked = await photoLibrary.pick(options)
  for (const { uri, fileName, fileSize, mimeType } of picked.media) {
    keepPickedFile(uri, { name: fileName, type: mimeType, size: fileSize })
  }
  return picked
}

/** Of a web address, the query is no part of the name. */
const lastPart = (uri: string) => {
  const path = /^https?:/.test(uri) ? uri.replace(/[?#].*/s, '') : uri
  return path.slice(path.lastIndexOf('/') + 1)
}

/** What is known of the file at this address. One that no picker gave is named by the address. */
export const pickedFile = (uri: string): PickedFile => files.get(uri) ?? { name: lastPart(uri) }

/** `name` lacks the extension, which is empty where there is none. */
export function parseFileInfo(uri: string) {
  const { name: fileName } = pickedFile(uri)
  const dot = fileName.lastIndexOf('.')
  if (dot < 0) return { fileName, name: fileName, extension: '' }
  return { fileName, name: fileName.slice(0, dot), extension: fileName.slice(dot + 1) }
}

/** In lower case, without the full stop; empty where there is none. */
export const pickedFileExtension = (uri: string): string => parseFileInfo(uri).extension.toLowerCase()

/** The file at this address, as forms take it. */
export function fileToUpload(uri: string, mediaType: string = MediaTypes.Image): LocalFile {
  const { name, extension } = parseFileInfo(uri)
  return { uri, name, type: pickedFile(uri).type || getMimeType(extension, mediaType) }
}
