import type { LocalFile } from '@platform/files/LocalFile'
import type { pickDocuments } from '@platform/files/pickDocuments'
import type { PickedMedia } from '@platform/photos/photoLibrary'

/** A document or photo that the agent submits to verify a listing. */
export interface FileInfo extends LocalFile {
  /** In bytes. */
  size: number
  /** The content in base64, if the picker has provided it. */
  base64?: string
}

type PickedDocument = Awaited<ReturnType<typeof pickDocuments>>[number]

export const PDF = 'application/pdf'

/** Converts a picked document. Keeps its MIME type, because some pickers also offer files that aren't PDFs. */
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
