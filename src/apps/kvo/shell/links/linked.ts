import type { Links, ScreenLink } from '../../kit/Feature'
import { features } from '../features'

/** Collects one kind of links from all features, by the name that the link contains. */
const collectLinks = <L>(kind: keyof Links) =>
  new Map<string | undefined, L>(features.flatMap(({ links }) => Object.entries(links?.[kind] ?? {}) as [string, L][]))

export const shortLinks = collectLinks<NonNullable<Links['short']>[string]>('short')
export const pageLinks = collectLinks<NonNullable<Links['pages']>[string]>('pages')
export const screenLinks = collectLinks<ScreenLink>('screens')
