import type { Links, ScreenLink } from '../../kit/Feature'
import { features } from '../features'

/** What all features declare of a kind, by the word or name that a link has for it. */
const gather = <L>(kind: keyof Links) =>
  new Map<string | undefined, L>(features.flatMap(({ links }) => Object.entries(links?.[kind] ?? {}) as [string, L][]))

export const shortLinks = gather<NonNullable<Links['short']>[string]>('short')
export const pageLinks = gather<NonNullable<Links['pages']>[string]>('pages')
export const screenLinks = gather<ScreenLink>('screens')
