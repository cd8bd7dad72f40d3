/** Only these country codes may follow a domain, because the end of a host decides who owns it. */
const country = /\.(sg|my|th)$/

/** Whether a host belongs to the domain. */
export function matchesDomainPattern(hostName: string, pattern: string): boolean {
  const host = hostName.trim().toLowerCase()
  if (!host || !pattern) return false
  return [host, host.replace(country, '')].some(name => name === pattern || name.endsWith(`.${pattern}`))
}
