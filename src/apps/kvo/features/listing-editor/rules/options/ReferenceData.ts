import { COUNTRY, Countries, SupportedLocales } from '../../../../base/constants/build'
import type { AppState } from '../../../../stores/AppState'
import { ListingTypeCodes } from '../../../../stores/listings/ListingTypeCodes'
import type { ListingRecord } from '../../record/ListingRecord'
import { options as english } from '../../texts/en/fields'
import { options as thai } from '../../texts/th/fields'
import { ReferenceDataCodeType } from '../kinds'

export interface Option {
  code: string
  description: string
  isDisabled?: boolean
}

const counts = Array.from({ length: 11 }, (_, count) => [String(count)] as const)

/** Options that the reference data doesn't always include. Options without a text show their code. */
const builtInLists: Record<string, readonly (readonly [code: string, text?: keyof typeof english])[]> = {
  availability: [
    ['0', 'available_now'],
    ['1', 'available_later']
  ],
  bathrooms: counts,
  bedrooms: counts,
  listingTypes: [
    [ListingTypeCodes.Sale, 'sale'],
    [ListingTypeCodes.Rent, 'rent'],
    ...(COUNTRY === Countries.Th ? ([[ListingTypeCodes.Opt, 'option']] as const) : []),
    [ListingTypeCodes.Room, 'room']
  ]
}

/** Provides the options of a field. */
export class ReferenceData {
  constructor(
    readonly code: string,
    readonly codeType: ReferenceDataCodeType = ReferenceDataCodeType.Blank,
    /** Path of the value that the options depend on. */
    readonly parentCode: string | undefined,
    readonly appStateStore: AppState
  ) {}

  async getOptions(_listing: ListingRecord): Promise<Option[]> {
    return (builtInLists[this.code] ?? []).map(([code, text]) => ({ code, description: text ? this.text(text) : code }))
  }

  protected text(id: keyof typeof english): string {
    return (this.appStateStore.locale === SupportedLocales.Th ? thai : english)[id]
  }
}
