const page = '/market-watch'

/** What follows the page's own path in a link. */
const processPath = (link: string) => link.slice(link.lastIndexOf(page) + page.length)

/** The page that a link means. The time makes it a new one, also where the same link is followed again. */
export function marketWatchAddress(address: string, link: string, now: number): string {
  if (!link.includes(page)) return address
  return `${address}${processPath(link)}${link.includes('?') ? '&' : '?'}time=${now}`
}
