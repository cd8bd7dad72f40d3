/** Returns the host of a URL, even if the protocol is missing. If the text isn't a URL, returns the text itself. */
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
