import { t } from '@core/translations/i18n'
import { COUNTRY, selectByMarket } from './build'

const names: Partial<Record<string, string>> = { sg: 'Singapore', my: 'Malaysia', th: 'Thailand' }

/** Returns the country's English name, for requests. Don't show it to agents, who may read another language. */
export const getCountryName = (country: string): string | undefined => names[country]

export const Currency = { S$: 'S$' } as const

/** Returns the currency sign for prices in this build's market, whatever the agent's language. */
export const getCountryCurrency = (): string => t('currency_sign', { lng: `en-${COUNTRY.toUpperCase()}` })

/** The market's unit for floor areas. */
export const FLOOR_AREA_UNIT = selectByMarket<'sqft' | 'sqm'>({ sg: 'sqft', my: 'sqft', th: 'sqm' })

const callingCodes: Partial<Record<string, string>> = { sg: '+65', my: '+60', th: '+66' }

/** Returns the calling code of this build's market, such as "+65". */
export const getCountryCode = (): string | undefined => callingCodes[COUNTRY]
