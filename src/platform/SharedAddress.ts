export interface SharedAddress {
  url: string
  title: string
  /** Sent instead of the URL, which it has to contain. */
  message?: string
}
