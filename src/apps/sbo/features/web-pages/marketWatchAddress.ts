const page = '/market-watch'

/** Returns the part of a deep link that follows "/market-watch". */
const processPath = (link: string) => link.slice(link.lastIndexOf(page) + page.length)

/**
 * Returns whether the path stays within Market Watch. Links must not open other pages, because the agent is signed in
 * there, too.
 */
const isWithin = (path: string) => /^(\/|$)/.test(path) && !/\.\.|%2e|\\|\s/i.test(path)

/**
 * Returns the URL that a Market Watch link opens. The time makes the URL unique, so that following the same link again
 * reloads the page.
 */
export function marketWatchAddress(address: string, link: string, now: number): string {
  const path = processPath(link)
  if (!link.includes(page) || !isWithin(path.split(/[?#]/)[0]!)) return address
  return `${address}${path}${link.includes('?') ? '&' : '?'}time=${now}`
}
