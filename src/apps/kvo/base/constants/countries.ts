import { t } from '@core/translations/i18n'
import { COUNTRY } from './build'

const names: Partial<Record<string, string>> = { sg: 'Singapore', my: 'Malaysia', th: 'Thailand' }

/** As services know the country; agents read it in their own language. */
export const getCountryName = (country: string): string | undefined => names[country]

export const Currency = { S$: 'S$' } as const

/** Stands before the prices of this build's market, whatever language the agent reads. */
export const getCountryCurrency = (): string => t('currency_sign', { lng: `en-${COUNTRY.toUpperCase()}` })

const callingCodes: Partial<Record<string, string>> = { sg: '+65', my: '+60', th: '+66' }

/** Stands before the telephone numbers of this build's market. */
export const getCountryCode = (): string | undefined => callingCodes[COUNTRY]
