import type { Country } from './build'

export const Marketplaces = { Kvo: 'kvo', Sbo: 'sbo' } as const

/** Codes of each market's app in the public agent search. */
export const AppPrefix: Record<Country, string> = { sg: 'kvo', my: 'hg', th: 'tlw' }
