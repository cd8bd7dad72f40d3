export interface FileContent {
  name: string
  /** MIME type. */
  type: string
  /** Bytes, or a base64 string. */
  content: string | Uint8Array
}
