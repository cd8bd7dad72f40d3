import { type ConfigRecord, getConfigs } from '../addresses/configuration'
import { ownAddresses } from '../addresses/createUrl'

const hostsByConfig = new WeakMap<ConfigRecord, Set<string | undefined>>()

/** Returns whether a URL is on one of our own hosts. Only those may receive the agent's token. */
export function isOwnHost(address: string, locale: string): boolean {
  const configs = getConfigs(locale)
  const host = hostOf(address)
  if (!configs || !host) return false
  let hosts = hostsByConfig.get(configs)
  if (!hosts) {
    hosts = new Set(ownAddresses(locale).map(hostOf))
    hostsByConfig.set(configs, hosts)
  }
  return hosts.has(host)
}

function hostOf(address: string): string | undefined {
  try {
    return new URL(address).host
  } catch {
    return undefined
  }
}
