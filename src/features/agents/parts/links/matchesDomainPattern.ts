/**
 * Country codes that may follow a domain. No other endings, because a host with another ending may belong to someone
 * else.
 */
const country = /\.(sg|my|th)$/

/** Whether a host belongs to the domain. */
export function matchesDomainPattern(hostName: string, pattern: string): boolean {
  const host = hostName.trim().toLowerCase()
  if (!host || !pattern) return false
  return [host, host.replace(country, '')].some(name => name === pattern || name.endsWith(`.${pattern}`))
}
