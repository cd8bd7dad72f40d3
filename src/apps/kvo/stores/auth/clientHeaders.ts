import { settings } from '@platform/build/settings'
import { getConfigs } from '../../base/addresses/configuration'
import { COUNTRY, type Country } from '../../base/constants/build'
import { Environment } from '../../base/constants/environments'

export interface ClientInfo {
  'X-CLIENTID': string
  'X-CLIENTSECRET': string
}

const nonProduction: readonly (string | undefined)[] = [
  Environment.Sandbox,
  Environment.Integration,
  Environment.Staging
]

/** Returns the app's client ID and secret for an environment, by country. */
export function getClientInfo(environment?: string): Record<Uppercase<Country>, ClientInfo> {
  const clients = settings.clientIdentification[nonProduction.includes(environment) ? 'nonProduction' : 'production']
  const of = (country: Country): ClientInfo => {
    const { id = '', secret = '' } = clients[country] ?? clients.all ?? {}
    return { 'X-CLIENTID': id, 'X-CLIENTSECRET': secret }
  }
  return { SG: of('sg'), MY: of('my'), TH: of('th') }
}

const ownInfo = (locale: string) =>
  getClientInfo(getConfigs(locale)?.ENV_SELECT)[COUNTRY.toUpperCase() as Uppercase<Country>]

export const getHeader = (locale: string) => ({
  'Content-Type': 'application/x-www-form-urlencoded',
  ...ownInfo(locale)
})

export const getClientId = (locale: string): string => ownInfo(locale)['X-CLIENTID']
