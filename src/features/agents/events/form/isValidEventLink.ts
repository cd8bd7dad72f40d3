/** Whether this is a full web address, with a domain. */
export function isValidEventLink(text: string): boolean {
  try {
    const { protocol, hostname } = new URL(text)
    const parts = hostname.split('.')
    return /^https?:$/.test(protocol) && parts.length > 1 && parts.every(part => part.trim() !== '')
  } catch {
    return false
  }
}
