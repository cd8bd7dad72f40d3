/** The host of the address that somebody has written, or the text itself when it is none. */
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
