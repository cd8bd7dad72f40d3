import type { LocalFile } from '@platform/LocalFile'
import type { PickedMedia } from '@platform/photoLibrary'
import type { pickDocuments } from '@platform/pickDocuments'

/** A paper or a photo that an agent hands in. */
export interface FileInfo extends LocalFile {
  /** In bytes. */
  size: number
  /** The content, where the picker has brought it. */
  base64?: string
}

type PickedDocument = Awaited<ReturnType<typeof pickDocuments>>[number]

export const PDF = 'application/pdf'

/** Some pickers offer other files, too. */
export const convertDocumentToFileInfo = ({ uri, name, mimeType, size }: PickedDocument): FileInfo => ({
  uri,
  name,
  type: mimeType || PDF,
  size: size ?? 0
})

export const convertImageToFileInfo = ({
  uri,
  fileName,
  mimeType,
  fileSize,
  base64
}: Omit<PickedMedia, 'fileName'> & { fileName?: string | null }): FileInfo => ({
  uri,
  name: fileName ?? '',
  type: mimeType ?? '',
  size: fileSize ?? 0,
  base64: base64 ?? undefined
})
