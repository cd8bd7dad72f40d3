export interface SharedAddress {
  url: string
  title: string
  /** Is sent in the place of the bare address, which stands in it. */
  message?: string
}
