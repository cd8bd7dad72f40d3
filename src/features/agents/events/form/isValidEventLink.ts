/** Whether the text is a full URL, including the protocol and a domain. */
export function isValidEventLink(text: string): boolean {
  try {
    const { protocol, hostname } = new URL(text)
    const parts = hostname.split('.')
    return /^https?:$/.test(protocol) && parts.length > 1 && parts.every(part => part.trim() !== '')
  } catch {
    return false
  }
}
