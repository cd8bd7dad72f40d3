import { buildProfileId } from '@core/environment/EnvModule'
import { CurrentLocaleRecord } from '@core/translations/CurrentLocaleRecord'
import { BuildProfile } from '@platform/BuildProfile'
import type { ResolutionContext } from 'inversify'
import { Marketplace } from './wrapper-listings/Marketplace'

/** What the services call a country. Both Malaysian marketplaces lie in the same one. */
export type Region = 'sg' | 'my' | 'th'

export const regions: Record<BuildProfile, Region> = { sg: 'sg', my: 'my', th: 'th', sembrio: 'my' }

export function regionOf(profile: BuildProfile): Region {
  const region = regions[profile]
  if (!region) throw new Error(`Unsupported build profile: ${profile}`)
  return region
}

/** The query parameter `region` that most services want. */
export const regionQuery = () => ({ query: { region: regions[BuildProfile.current] } })

/** The same for services that must not be called for a market they do not know. */
export const strictRegionQuery = ({ get }: ResolutionContext) => ({ query: { region: regionOf(get(buildProfileId)) } })

/** The marketplace that a build belongs to. */
export const brandOf = (profile: BuildProfile): Marketplace =>
  profile === BuildProfile.Sembrio ? Marketplace.Sbo : Marketplace.Kvo

/** Services that know several languages answer in the agent's. */
export const languageHeader = ({ get }: ResolutionContext) => ({
  'accept-language': get(CurrentLocaleRecord).get() === 'en' ? 'en-GB' : 'th-TH'
})

/** The headers by which the listing services tell markets, brands and languages apart. */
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

/** Headers of a GET that changes something: no cache may answer in the service's place. */
export const uncached = { 'Cache-Control': 'no-cache' }
