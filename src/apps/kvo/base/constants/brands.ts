import type { Country } from './build'

export const Marketplaces = { Kvo: 'kvo', Sbo: 'sbo' } as const

/** How the public agent search knows the app of each market. */
export const AppPrefix: Record<Country, string> = { sg: 'kvo', my: 'hg', th: 'tlw' }
