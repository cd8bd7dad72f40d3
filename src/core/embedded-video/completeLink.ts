/** Adds the scheme, which pasted links often lack. */
export function completeLink(link: string): string {
  if (link.startsWith('//')) return `https:${link}`
  return /^[a-z][a-z\d+.-]*:/i.test(link) ? link : `https://${link}`
}
