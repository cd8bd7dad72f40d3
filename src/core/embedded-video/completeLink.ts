/** Adds "https:" to a link without a scheme, since agents often paste such links. */
export function completeLink(link: string): string {
  if (link.startsWith('//')) return `https:${link}`
  return /^[a-z][a-z\d+.-]*:/i.test(link) ? link : `https://${link}`
}
