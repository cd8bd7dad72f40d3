import type { LocalFile } from './LocalFile'

/** Returns the file as a part of a form. In browsers, a form contains the file itself, not its URI. */
export async function filePart({ uri, name, type }: LocalFile): Promise<Blob> {
  const response = await fetch(uri)
  if (!response.ok) throw new Error(`${name} cannot be read`)
  return new File([await response.blob()], name, { type })
}
