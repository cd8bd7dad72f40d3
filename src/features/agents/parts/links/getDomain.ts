/** Returns the host of a typed address, or the text itself if it isn't an address. */
export function getDomain(text: string): string {
  const address = text.trim()
  if (address === '') return ''
  const start = address.indexOf('://')
  try {
    return new URL(start > 0 ? address : `https://${start === 0 ? address.slice(3) : address}`).hostname
  } catch {
    return text
  }
}
