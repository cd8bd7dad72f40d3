import type { FileContent } from './FileContent'
import { fromBase64 } from './fromBase64'
import type { LocalFile } from './LocalFile'
import { withoutSlashes } from './withoutSlashes'

export async function storeFile({ name, type, content }: FileContent): Promise<LocalFile> {
  const bytes = typeof content === 'string' ? fromBase64(content) : content
  return { uri: URL.createObjectURL(new Blob([bytes as BlobPart], { type })), name: withoutSlashes(name), type }
}

export async function shareFile({ uri, name }: LocalFile): Promise<void> {
  const link = document.createElement('a')
  link.href = uri
  link.download = name
  link.click()
}

/** Browsers can't pass a file to another app, so the agent attaches it from the downloads. */
export const shareFileOnWhatsApp = shareFile
