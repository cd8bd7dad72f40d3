/** A file as the phone's pickers name it: by its address on the phone. */
export interface LocalFile {
  uri: string
  name: string
  /** Its MIME type. */
  type: string
}
