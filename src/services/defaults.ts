import { buildProfileId } from '@core/environment/EnvModule'
import { CurrentLocaleRecord } from '@core/translations/CurrentLocaleRecord'
import { BuildProfile } from '@platform/build/BuildProfile'
import type { ResolutionContext } from 'inversify'
import { Marketplace } from './wrapper-listings/Marketplace'

/** The services' country codes. Both Malaysian marketplaces have the same one. */
export type Region = 'sg' | 'my' | 'th'

export const regions: Record<BuildProfile, Region> = { sg: 'sg', my: 'my', th: 'th', sembrio: 'my' }

export function regionOf(profile: BuildProfile): Region {
  const region = regions[profile]
  if (!region) throw new Error(`Unsupported build profile: ${profile}`)
  return region
}

/** The `region` query parameter that most services need. */
export const regionQuery = () => ({ query: { region: regions[BuildProfile.current] } })

/** Like `regionQuery`, but throws for markets that the service doesn't support. */
export const strictRegionQuery = ({ get }: ResolutionContext) => ({ query: { region: regionOf(get(buildProfileId)) } })

/** The marketplace that a build belongs to. */
export const brandOf = (profile: BuildProfile): Marketplace =>
  profile === BuildProfile.Sembrio ? Marketplace.Sbo : Marketplace.Kvo

/** Header that requests texts in the agent's language, from services that support several. */
export const languageHeader = ({ get }: ResolutionContext) => ({
  'accept-language': get(CurrentLocaleRecord).get() === 'en' ? 'en-GB' : 'th-TH'
})

/** Headers that tell the listing services the market, brand and language. */
export function marketHeaders(context: ResolutionContext) {
  const profile = context.get(buildProfileId)
  return {
    headers: {
      'x-source': 'mobile',
      'x-region': regionOf(profile),
      'x-brand': brandOf(profile),
      ...languageHeader(context)
    }
  }
}

/** Headers of a GET request that changes something, and must never be answered by a cache. */
export const noCacheHeaders = { 'Cache-Control': 'no-cache' }
