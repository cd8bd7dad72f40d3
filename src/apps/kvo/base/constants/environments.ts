import { serviceAddress, settings } from '@platform/build/settings'

/** Back ends that an internal build can choose from. */
export const Environment = {
  Sandbox: 'Sandbox',
  Integration: 'Integration',
  Staging: 'Staging',
  Production: 'Production'
} as const
export type Environment = (typeof Environment)[keyof typeof Environment]

/** Default back end of this build. */
export const ENV = settings.backEnd

const sembrio = (environment: 'production' | 'integration' | 'staging') =>
  serviceAddress('sembrio-web', { environment })

export const SBOBaseUrl: Record<Environment, string> = {
  Sandbox: sembrio('integration'),
  Integration: sembrio('integration'),
  Staging: sembrio('staging'),
  Production: sembrio('production')
}

/** How long fetched remote config counts as fresh, in ms. */
export enum FetchInterval {
  Production = 43_200_000,
  Debug = 300_000
}

/** Options for how often internal builds fetch the remote config. */
export const Interval = { Production: 'Production', Custom: 'Custom' } as const
export type Interval = (typeof Interval)[keyof typeof Interval]

/** Labels of the config keys on the debug screen where testers change the environment. */
export const configScreen = {
  ENV_SELECT: {
    title: 'Environment Selection',
    environment: [Environment.Staging, Environment.Integration, Environment.Production, Environment.Sandbox]
  },
  SANDBOX_ENV: 'Sandbox Environment',
  AUTH_HOST: 'Login endpoint',
  BFF_API: 'BFF Api endpoint',
  KVOSF2_API: 'KVO SF2 API endpoint',
  SEARCH_FREETEXT_API: 'Search freetext endpoint',
  FEATURE_HOST: 'Feature api',
  WEB_HOST: 'Web Host',
  DORVELLE_WEB_HOST: 'Dorvelle web host',
  OUTAGE_HOST: 'Outage endpoint',
  BUY_MORE_CREDITS: 'BUY_MORE_CREDITS Summary page',
  INSIGHTS_DASHBOARD: 'Insights Tab URL',
  FINTECH_API: 'Fintech API endpoint',
  ENTITLEMENT_ENGINE_URL: 'Entitlement Engine API endpoint'
} as const
