import type { Links, ScreenLink } from '../../kit/Feature'
import { features } from '../features'

/** Merges all features' links of one kind into one map, keyed by the name in the link. */
const collectLinks = <L>(kind: keyof Links) =>
  new Map<string | undefined, L>(features.flatMap(({ links }) => Object.entries(links?.[kind] ?? {}) as [string, L][]))

export const shortLinks = collectLinks<NonNullable<Links['short']>[string]>('short')
export const pageLinks = collectLinks<NonNullable<Links['pages']>[string]>('pages')
export const screenLinks = collectLinks<ScreenLink>('screens')
