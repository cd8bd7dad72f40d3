import { BuildProfile } from '@platform/build/BuildProfile'
import { settings } from '@platform/build/settings'

export type Country = 'sg' | 'my' | 'th'

export const Countries = { My: 'my', Sg: 'sg', Th: 'th' } as const satisfies Record<string, Country>

/** Country code of this build's market, as the services expect it. */
export const COUNTRY: Country = BuildProfile.select<Country>({
  singapore: 'sg',
  malaysia: 'my',
  thailand: 'th',
  sembrio: 'my'
})

export const isSG = COUNTRY === Countries.Sg

/** Returns the entry for this build's market. */
export const selectByMarket = <T>(table: Record<Country, T>): T => table[COUNTRY]

export const SupportedLocales = { En: 'en', Th: 'th' } as const
export type Locale = (typeof SupportedLocales)[keyof typeof SupportedLocales]

/** Default language of this build. */
export const LOCALE: Locale = selectByMarket({ sg: 'en', my: 'en', th: 'th' })

export const FLAVOR = settings.flavor
export const isInternal = FLAVOR === 'internal'

export const FIREBASE_DYNAMIC_LINK = settings.dynamicLinks
