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

/** What is known of the file at this address. One that no picker gave is named by the address. */
export const pickedFile = (uri: string): PickedFile => files.get(uri) ?? { name: uri.slice(uri.lastIndexOf('/') + 1) }

/** In lower case, without the full stop; empty where there is none. */
export function pickedFileExtension(uri: string): string {
  const { name } = pickedFile(uri)
  return name.includes('.') ? name.slice(name.lastIndexOf('.') + 1).toLowerCase() : ''
}
