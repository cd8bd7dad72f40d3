import type { OAuthConfiguration } from './Authenticator'
import { buildOverrides } from './buildSettings'

/**
 * Everything that differs between installations of the system. A build takes other values
 * from the JSON file that SETTINGS_FILE names; each default works with the local sandbox.
 */
const defaultSettings = {
  /** Where every service without an address of its own is looked for. */
  sandboxUrl: 'http://localhost:4010',

  /** "internal" adds test identifiers to views and marks the app as under development; else "release". */
  flavor: process.env.NODE_ENV === 'production' ? 'release' : 'internal',

  /** Addresses that replace the sandbox's, as { [service]: { [environment]: { [market or "all"]: url } } }. */
  addresses: {} as Partial<Record<string, Partial<Record<Environment, Record<string, string>>>>>,

  /** What the authentication service knows this app as, by market and by class of environment. */
  clientIdentification: {
    production: { all: sandboxClient() },
    nonProduction: { all: sandboxClient() }
  } as Record<'production' | 'nonProduction', Record<string, ClientIdentification>>,

  /** What the authentication service is asked to allow those who sign in to Kelvaro builds. */
  signInScope: 'agent',

  /** Thai accounts that are of one of these types and of one of these subtypes may not use the app. */
  unsupportedThaiAccounts: { types: [] as string[], subtypes: [] as string[] },

  /** Crash reporting stays off without an address. */
  crashReportsDsn: '',

  /** Key of the feature-flag client. */
  featureFlagsClientKey: 'client-sandbox',

  /** Key under which analytics events are sent. */
  analyticsWriteKey: 'sandbox',

  /** The service that finds postal codes may belong to others; only the maker's own is told who asks. */
  geocoding: { referer: 'http://localhost:4010/', isOwnHost: false },

  /** The back end that Kelvaro builds start with; internal builds can choose another while they run. */
  backEnd: 'Production' as 'Production' | 'Staging' | 'Integration' | 'Sandbox',

  /** When boosts that are booked automatically start. */
  adProductDefaultTime: '09:00',

  /** "YES" lets links open the app at the screen they name. */
  dynamicLinks: 'YES',

  /** Hosts that wrap links for the app: theirs carry the target behind "?link=". */
  dynamicLinkHosts: ['links.dorvelle.example'],

  /** Domains of the marketplaces in all markets, whose links open the app's own screens. None: the sandbox's. */
  marketplaceDomains: [] as string[],

  /** The host of Sembrio's older listing pictures, which have sizes of their own. */
  legacyImageHost: 'legacy-pictures.dorvelle.example',

  /** What the names of credit packs in the app stores begin with; those of Malaysia and Thailand have "my." or "th." before it. */
  creditPackPrefix: 'com.dorvelle.agent',

  /** The app's page in the store of iPhones. Without one, the store itself opens. */
  appleStorePage: 'itms-apps://apps.apple.com',

  /** Opens a chat for what agents think of their listings’ screen. The number belongs to nobody. */
  feedbackChat: 'https://wa.me/6500000400',

  /** The part of the rewards programme's help pages' host that gets "-en" on the English ones. */
  rewardsHelpHost: 'summit-club',

  /** Square PNG pictures by "{z}", "{x}" and "{y}", and the note that their makers ask for. None: the sandbox's. */
  mapTiles: { address: '', attribution: '' },

  /** What explains plus codes to agents: a map that tells them, a page and a picture. None: the sandbox's. */
  plusCodes: { mapPage: 'https://www.google.com/maps', helpPage: '', illustration: '' },

  /** The help desk for teams that subscribe to market data. None: a page of the sandbox. */
  supportDesk: '',

  /** Film that introduces the verification of listings. None: the sandbox's. */
  verifiedListingFilm: '',

  /** The site with the films about Lexmire's modules, below "/watch". None: the sandbox's. */
  moduleFilms: '',

  /** Moving picture that introduces what agents tell sellers on their profile. None: the sandbox's. */
  sellWithMeAnimation: '',

  /** Drawing that explains to agents where sellers read their pitch. None: the sandbox's. */
  sellerPitchDrawing: '',

  /**
   * Sites of the house: links on profiles that lead there open without a notice, also with ".sg", ".my" or ".th" behind
   * the name.
   */
  ownDomains: [
    'dorvelle-commercial.example',
    'tallowen.example',
    'sembrio.example',
    'kelvaro.example',
    'dorvelle-homes.example',
    'dorvelle.example',
    'dorvelle-media.example'
  ],

  /** Another marketplace, whose name profiles do not show, as "name.ending". */
  competitor: { name: 'homezle', ending: 'co' },

  /** What the accounts service knows Sembrio's app as, by environment. */
  sembrioSignIn: {
    production: { ...sembrioClient(), redirectUrl: 'sembriomy-pro://auth', environment: 'PROD' },
    staging: { ...sembrioClient(), redirectUrl: 'sembriomy-pro-internal://auth', environment: 'STG' },
    integration: { ...sembrioClient(), redirectUrl: 'sembriomy-pro-internal://auth', environment: 'DEV' }
  } as Record<Environment, OAuthConfiguration>,

  /** How Sembrio's own services know which app asks. */
  sembrioSource: 'agent-app',
  /** With it begin the names of the credit packs in the phones' stores. */
  sembrioStoreId: 'example.sembrio.pro',

  /** With these, web views of Sembrio's internal builds open pages that only the makers may see. */
  sembrioWebCredentials: { username: 'sandboxx', password: 'sandboxsandbox' },

  /** What Sembrio's accounts page knows the web sign-in as. */
  sembrioWebClientId: 'sandbox',

  /** Opens a chat with a number in WhatsApp. */
  chatAddress: 'https://wa.me',

  /** Opens a chat with an ID in LINE. */
  lineAddress: 'https://line.me/ti/p',

  /** How Sembrio's agents reach customer care. The numbers belong to nobody. */
  sembrioCare: { email: 'care@sembrio.example', whatsApp: '+60 10 000 0400', phone: '+60 3 0000 0400' },

  /** How agents reach customer care, by market. The numbers here belong to nobody. */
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
 * The address of a service: for one market where it has several, else for "all".
 * `path` is the part of the address that the service itself fixes, such as "/api".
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
