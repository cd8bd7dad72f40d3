import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { getCountryCurrency } from '../../../base/constants/countries'
import type { FormatMessage } from '../../../base/contexts/useLocalize'
import { formatDate } from '../../../base/formats/formatDate'
import { type CountedTextId, localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'

const keys = [
  'Nationality',
  'LeaseTerm',
  'MoveInDate',
  'NumberOfOccupants',
  'Pets',
  'Budget',
  'Occupation',
  'PassType',
  'FurnishingPreference',
  'PurchaseTime',
  'PreApprovedLoan',
  'Purpose',
  'ExistingProperty',
  'TenantType',
  'Message',
  'Address',
  'PropertyType',
  'SellDate',
  'PropertySize',
  'SellPrice',
  'Negotiable',
  'PropertyAge'
] as const

/** What an enquirer can share about themselves and their plans. */
export type EnquirerPreferences = (typeof keys)[number]
export const EnquirerPreferences = Object.fromEntries(keys.map(key => [key, key])) as {
  [K in EnquirerPreferences]: K
}

export interface PreferenceAttribute {
  title: string
  description: string
  id: string
}

const money = new Set<EnquirerPreferences>(['Budget', 'SellPrice'])
const dates = new Set<EnquirerPreferences>(['MoveInDate', 'SellDate'])
const units: Partial<Record<EnquirerPreferences, CountedTextId>> = {
  LeaseTerm: 'lead.preference.months',
  PropertyAge: 'lead.preference.years'
}

/** Returns a preference as text, or undefined if the enquirer hasn't shared it. */
export function getSharedPreferenceAttributes(
  key: EnquirerPreferences,
  shared: NonNullable<LeadRecord['consumerSharedPreferences']>,
  formatMessage: FormatMessage
): PreferenceAttribute | undefined {
  const value = shared[key] ?? shared[key.charAt(0).toLowerCase() + key.slice(1)]
  if (value === undefined || value === null || value === '') return undefined
  const formatValue = (): string => {
    if (typeof value === 'boolean') return formatMessage({ id: value ? 'common.yes' : 'common.no' })
    if (dates.has(key)) return formatDate(value) || String(value)
    if (typeof value === 'string') return value
    if (money.has(key)) return `${getCountryCurrency()} ${value.toLocaleString('en')}`
    const unit = units[key]
    if (unit) return formatMessage({ id: localeSingularOrMultiple(unit, value) }, { count: value })
    const count = value.toLocaleString('en')
    return key === 'PropertySize' ? formatMessage({ id: 'lead.preference.area' }, { count }) : count
  }
  return {
    title: formatMessage({ id: `lead.preference.${key}` }),
    description: formatValue(),
    id: `lead-preference-${key}`
  }
}
