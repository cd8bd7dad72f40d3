import { Environment } from '../constants/environments'
import { type AddressKey, getConfigs } from './configuration'

/** Config keys of external services and public pages, which have no sandbox. */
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

/** Creates a function that returns a URL. It reads the config on each call, because internal builds can change it. */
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

/** Returns the URLs of our own services and sites. */
export const ownAddresses = (locale: string): string[] =>
  (Object.keys(getConfigs(locale) ?? {}) as AddressKey[])
    .filter(key => !withoutSandbox.has(key))
    .flatMap(key => createUrl(key)(locale) ?? [])
