import type { Country } from './build'

export const Marketplaces = { Kvo: 'kvo', Sbo: 'sbo' } as const

/** App codes by market, for requests to the public agent search. */
export const AppPrefix: Record<Country, string> = { sg: 'kvo', my: 'hg', th: 'tlw' }
