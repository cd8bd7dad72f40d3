import { Environment } from '../constants/environments'
import { type AddressKey, getConfigs } from './configuration'

/** Outside services and public pages, which have no sandbox of their own. */
const withoutSandbox = new Set<AddressKey>([
  'GMAPS_API',
  'LEXMIRE_URL',
  'HELP_CENTRE',
  'SPOTLIGHT_LEARN_MORE',
  'AGENT_RATING_LEARN_MORE',
  'AUTO_BOOST',
  'PROMOTED_LISTING_LEARN_MORE',
  'PRIME_CREDITS_LEARN_MORE',
  'CONTACT_ACCOUNT_MANAGER',
  'LEAD_SURVEY',
  'LEAD_MANAGEMENT_HELP'
])

/** Makes the getter of one address. It reads the configuration at each call, since internal builds can change it. */
export const createUrl =
  (key: AddressKey) =>
  (locale?: string): string | undefined => {
    const configs = getConfigs(locale)
    let template = configs?.[key]
    if (!configs || !template) return undefined
    let environment: string = configs.ENV_SELECT
    if (environment === Environment.Sandbox) {
      if (withoutSandbox.has(key)) environment = Environment.Integration
      else {
        template = template.replace('https', 'http')
        environment = configs.SANDBOX_ENV ?? ''
      }
    }
    const prefix = environment === Environment.Production || !environment ? '' : `${environment}.`
    return template
      .replace('<ENV>', () => prefix)
      .toLowerCase()
      .replace('<locale>', locale === 'en' ? 'en/' : '')
  }

/** The addresses of the maker's own services and sites. */
export const ownAddresses = (locale: string): string[] =>
  (Object.keys(getConfigs(locale) ?? {}) as AddressKey[])
    .filter(key => !withoutSandbox.has(key))
    .flatMap(key => createUrl(key)(locale) ?? [])
