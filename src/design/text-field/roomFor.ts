/**
 * The limit of an input that holds this text. Where the text is longer than the limit, an iPhone would refuse to shorten
 * it, and Android would cut it at the first key.
 */
export const roomFor = (maxLength: number | undefined, text: string): number | undefined =>
  maxLength === undefined ? undefined : Math.max(maxLength, text.length)
