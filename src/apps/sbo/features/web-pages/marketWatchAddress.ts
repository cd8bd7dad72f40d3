const page = '/market-watch'

/** What follows the page's own path in a link. */
const processPath = (link: string) => link.slice(link.lastIndexOf(page) + page.length)

/** The page itself, and what lies below it: the agent is signed in on the whole site. */
const isWithin = (path: string) => /^(\/|$)/.test(path) && !/\.\.|%2e|\\|\s/i.test(path)

/** The page that a link means. The time makes it a new one, also where the same link is followed again. */
export function marketWatchAddress(address: string, link: string, now: number): string {
  const path = processPath(link)
  if (!link.includes(page) || !isWithin(path.split(/[?#]/)[0]!)) return address
  return `${address}${path}${link.includes('?') ? '&' : '?'}time=${now}`
}
