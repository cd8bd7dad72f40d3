/** A file on the device, as pickers return it. */
export interface LocalFile {
  uri: string
  name: string
  /** MIME type. */
  type: string
}
