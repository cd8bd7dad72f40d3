/**
 * Returns the `maxLength` for an input that already has this text. If the text is longer than the limit, iPhones refuse
 * to shorten it, and Android cuts it at the first key press.
 */
export const maxLengthFor = (maxLength: number | undefined, text: string): number | undefined =>
  maxLength === undefined ? undefined : Math.max(maxLength, text.length)
