import { buildMarket } from './buildSettings'

/** The market that a build is for. "sg", "my" and "th" are Kelvaro's markets, and also the services' region codes. */
export type BuildProfile = 'sg' | 'my' | 'th' | 'sembrio'

type ProfileKey = 'singapore' | 'malaysia' | 'thailand' | 'sembrio'
type Selection<T> = { [K in ProfileKey]?: T } & { default?: T }

const keys: Record<BuildProfile, ProfileKey> = {
  sg: 'singapore',
  my: 'malaysia',
  th: 'thailand',
  sembrio: 'sembrio'
}
const profiles: Record<ProfileKey, BuildProfile> = {
  singapore: 'sg',
  malaysia: 'my',
  thailand: 'th',
  sembrio: 'sembrio'
}

export const BuildProfile = {
  Singapore: 'sg',
  Malaysia: 'my',
  Thailand: 'th',
  Sembrio: 'sembrio',

  /** The market that this build was made for. */
  current: profiles[buildMarket],

  /** Picks the value for this build's market from a table. A table without the market must have a `default`. */
  select<T>(table: Selection<T>): T {
    const profileKey = keys[BuildProfile.current]
    return (profileKey in table ? table[profileKey] : table.default) as T
  }
} satisfies {
  Singapore: BuildProfile
  Malaysia: BuildProfile
  Thailand: BuildProfile
  Sembrio: BuildProfile
  current: BuildProfile
  select: unknown
}
