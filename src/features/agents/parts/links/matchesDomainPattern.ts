/** Behind a domain's name only a market's country may follow: whoever owns the end of a host owns all of it. */
const country = /\.(sg|my|th)$/

/** Whether a host belongs to the domain. */
export function matchesDomainPattern(hostName: string, pattern: string): boolean {
  const host = hostName.trim().toLowerCase()
  if (!host || !pattern) return false
  return [host, host.replace(country, '')].some(name => name === pattern || name.endsWith(`.${pattern}`))
}
