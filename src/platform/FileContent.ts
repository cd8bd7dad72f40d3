export interface FileContent {
  name: string
  /** Its MIME type. */
  type: string
  /** The bytes, or a text that holds them as base64. */
  content: string | Uint8Array
}
