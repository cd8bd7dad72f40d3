import type { Links, ScreenLink } from '../../kit/Feature'
import { features } from '../features'

const gather = <L>(kind: keyof Links) =>
  new Map<string | undefined, L>(features.flatMap(({ links }) => Object.entries(links?.[kind] ?? {}) as [string, L][]))

type Linked<K extends keyof Links> = NonNullable<Links[K]>

// What the features open for links from outside.
export const shortLinks = gather<Linked<'short'>[string]>('short')
export const pageLinks = gather<Linked<'pages'>[string]>('pages')
export const screenLinks = gather<ScreenLink>('screens')
