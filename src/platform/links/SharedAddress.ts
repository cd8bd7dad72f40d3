export interface SharedAddress {
  url: string
  title: string
  /** Text that is sent instead of the URL. Must contain the URL. */
  message?: string
}
