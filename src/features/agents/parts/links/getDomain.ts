/** Returns the host of a typed address, or the text itself if it isn't an address. */
export function getDomain(text: string): string {
  const url = text.trim()
  if (url === '') return ''
  const start = url.indexOf('://')
  try {
    return new URL(start > 0 ? url : `https://${start === 0 ? url.slice(3) : url}`).hostname
  } catch {
    return text
  }
}
