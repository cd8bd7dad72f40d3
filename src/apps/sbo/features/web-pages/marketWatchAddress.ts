const page = '/market-watch'

/** Returns the part of the link after the page's own path. */
const processPath = (link: string) => link.slice(link.lastIndexOf(page) + page.length)

/**
 * Returns whether the path stays below the page. Other pages are off limits, because the agent is signed in there, too.
 */
const isWithin = (path: string) => /^(\/|$)/.test(path) && !/\.\.|%2e|\\|\s/i.test(path)

/**
 * Returns the page that a link opens. The time makes the URL unique, so that following the same link again reloads it.
 */
export function marketWatchAddress(address: string, link: string, now: number): string {
  const path = processPath(link)
  if (!link.includes(page) || !isWithin(path.split(/[?#]/)[0]!)) return address
  return `${address}${path}${link.includes('?') ? '&' : '?'}time=${now}`
}
