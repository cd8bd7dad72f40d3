import type { OAuthConfiguration } from './Authenticator'
import { buildOverrides } from './buildSettings'

/**
 * Everything that differs between installations of the system. Builds override these values with the JSON file named in
 * SETTINGS_FILE. Each default works with the local sandbox.
 */
const defaultSettings = {
  /** Base address of every service that has none in `addresses`. */
  sandboxUrl: 'http://localhost:4010',

  /** "internal" adds test identifiers to views and marks the app as under development; else "release". */
  flavor: process.env.NODE_ENV === 'production' ? 'release' : 'internal',

  /** Addresses that replace the sandbox's, as { [service]: { [environment]: { [market or "all"]: url } } }. */
  addresses: {} as Partial<Record<string, Partial<Record<Environment, Record<string, string>>>>>,

  /** Client credentials for the authentication service, by environment and market. */
  clientIdentification: {
    production: { all: sandboxClient() },
    nonProduction: { all: sandboxClient() }
  } as Record<'production' | 'nonProduction', Record<string, ClientIdentification>>,

  /** OAuth scope that is requested at sign-in. */
  signInScope: 'agent',

  /** Thai accounts with one of these types and one of these subtypes may not use the app. */
  unsupportedThaiAccounts: { types: [] as string[], subtypes: [] as string[] },

  /** Crash reporting is off while this is empty. */
  crashReportsDsn: '',

  /** Key of the feature-flag client. */
  featureFlagsClientKey: 'client-sandbox',

  /** Write key for analytics events. */
  analyticsWriteKey: 'sandbox',

  /** The geocoding service may belong to a third party. `isOwnHost` sends it the agent's token. */
  geocoding: { referer: 'http://localhost:4010/', isOwnHost: false },

  /** Back end that Kelvaro starts with. Internal builds can switch to another one at runtime. */
  backEnd: 'Production' as 'Production' | 'Staging' | 'Integration' | 'Sandbox',

  /** Time of day at which automatically booked boosts start. */
  adProductDefaultTime: '09:00',

  /** "YES" lets links open the app at the screen that they name. */
  dynamicLinks: 'YES',

  /** Hosts of wrapped links, which carry their target in the "link" parameter. */
  dynamicLinkHosts: ['links.dorvelle.example'],

  /** Domains of all marketplaces. Links to them open the app's own screens. Defaults to the sandbox's. */
  marketplaceDomains: [] as string[],

  /** Host of Sembrio's older listing pictures, which come in different sizes. */
  legacyImageHost: 'legacy-pictures.dorvelle.example',

  /** Prefix of the credit packs' product IDs in the app stores. Malaysia's and Thailand's start with "my." or "th.". */
  creditPackPrefix: 'com.dorvelle.agent',

  /** The app's page in Apple's App Store. The default opens the store itself. */
  appleStorePage: 'itms-apps://apps.apple.com',

  /** Chat for feedback on the listings screen. The default number isn't in use. */
  feedbackChat: 'https://wa.me/6500000400',

  /** Part of the host of the rewards programme's help pages. "-en" is appended to it for English pages. */
  rewardsHelpHost: 'summit-club',

  /**
   * Address of square PNG tiles with "{z}", "{x}" and "{y}", and the attribution that their provider requires. Defaults
   * to the sandbox's.
   */
  mapTiles: { address: '', attribution: '' },

  /** A map that shows plus codes, and a page and a picture that explain them to agents. Defaults to the sandbox's. */
  plusCodes: { mapPage: 'https://www.google.com/maps', helpPage: '', illustration: '' },

  /** Help desk for teams that subscribe to market data. Defaults to a page of the sandbox. */
  supportDesk: '',

  /** Video that introduces the verification of listings. Defaults to the sandbox's. */
  verifiedListingFilm: '',

  /** Site with the videos about Lexmire's modules, under "/watch". Defaults to the sandbox's. */
  moduleFilms: '',

  /** Animation that introduces the seller pitch on agents' profiles. Defaults to the sandbox's. */
  sellWithMeAnimation: '',

  /** Illustration of where sellers read an agent's pitch. Defaults to the sandbox's. */
  sellerPitchDrawing: '',

  /** Our own sites. Links to them on profiles open without a notice, also if ".sg", ".my" or ".th" follows the name. */
  ownDomains: [
    'dorvelle-commercial.example',
    'tallowen.example',
    'sembrio.example',
    'kelvaro.example',
    'dorvelle-homes.example',
    'dorvelle.example',
    'dorvelle-media.example'
  ],

  /** Another marketplace, whose name ("name.ending") is hidden on profiles. */
  competitor: { name: 'homezle', ending: 'co' },

  /** Client credentials for Sembrio's accounts service, by environment. */
  sembrioSignIn: {
    production: { ...sembrioClient(), redirectUrl: 'sembriomy-pro://auth', environment: 'PROD' },
    staging: { ...sembrioClient(), redirectUrl: 'sembriomy-pro-internal://auth', environment: 'STG' },
    integration: { ...sembrioClient(), redirectUrl: 'sembriomy-pro-internal://auth', environment: 'DEV' }
  } as Record<Environment, OAuthConfiguration>,

  /** Identifies this app to Sembrio's own services. */
  sembrioSource: 'agent-app',
  /** Prefix of the credit packs' product IDs in the app stores. */
  sembrioStoreId: 'example.sembrio.pro',

  /** Credentials with which web views of Sembrio's internal builds open restricted pages. */
  sembrioWebCredentials: { username: 'sandboxx', password: 'sandboxsandbox' },

  /** Client ID for the web sign-in on Sembrio's accounts page. */
  sembrioWebClientId: 'sandbox',

  /** Opens a chat with a number in WhatsApp. */
  chatAddress: 'https://wa.me',

  /** Opens a chat with an ID in LINE. */
  lineAddress: 'https://line.me/ti/p',

  /** Contacts of Sembrio's customer care. The default numbers aren't in use. */
  sembrioCare: { email: 'care@sembrio.example', whatsApp: '+60 10 000 0400', phone: '+60 3 0000 0400' },

  /** Contacts of customer care, by market. The default numbers aren't in use. */
  customerCare: {
    emails: {
      sg: 'care.sg@dorvelle.example',
      my: 'care.my@dorvelle.example',
      id: 'care.id@dorvelle.example',
      th: 'care.th@dorvelle.example'
    },
    phones: { sg: '+65 0000 0100', my: '+60 3 0000 0100', th: '+66 2 000 0100' },
    enquiryPhones: { sg: '+65 0000 0100', my: '03-0000 0200', th: '02-000-0200' },
    /** WhatsApp numbers for questions about a listing's project. */
    technicalAssistance: { sg: '+65 0000 0300', my: '+60 10 000 0300' }
  }
}

function sembrioClient() {
  const { id: clientId, secret: clientSecret } = sandboxClient()
  return { clientId, clientSecret, clientType: 'CUSTOMER', options: { tokenExchangeFlow: true }, market: 'MY' }
}

export type Environment = 'production' | 'integration' | 'staging'

interface ClientIdentification {
  id: string
  secret: string
}

function sandboxClient(): ClientIdentification {
  return { id: '5a9d0b0e-0000-4000-8000-000000000000', secret: 'sandbox' }
}

export type Settings = typeof defaultSettings

export const settings: Settings = { ...defaultSettings, ...(buildOverrides as Partial<Settings>) }

/**
 * Returns the base URL of a service, for the given market if it has one of its own. `path` is the base path that the
 * service itself defines, such as "/api". URLs in the settings already include it.
 */
export function serviceAddress(
  service: string,
  {
    environment = 'production',
    market = 'all',
    path = ''
  }: { environment?: Environment; market?: string; path?: string } = {}
): string {
  const own = settings.addresses[service]?.[environment]
  return own?.[market] ?? own?.all ?? `${settings.sandboxUrl}/${service}${path}`
}
