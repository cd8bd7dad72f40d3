import { SupportedLocales } from '../../../../base/constants/build'
import type { AppState } from '../../../../stores/AppState'
import type { ListingRecord } from '../../record/ListingRecord'
import { options as english } from '../../texts/en/fields'
import { options as thai } from '../../texts/th/fields'
import { ReferenceDataCodeType } from '../kinds'

export interface Option {
  code: string
  description: string
  isDisabled?: boolean
}

/** Lists that no service has. */
const ownLists: Record<string, readonly (readonly [code: string, text: keyof typeof english])[]> = {
  availability: [
    ['0', 'available_now'],
    ['1', 'available_later']
  ]
}

/** Where the options of a field come from. */
export class ReferenceData {
  constructor(
    readonly code: string,
    readonly codeType: ReferenceDataCodeType = ReferenceDataCodeType.Blank,
    /** The path of the value that the options depend on. */
    readonly parentCode: string | undefined,
    readonly appStateStore: AppState
  ) {}

  async getOptions(_listing: ListingRecord): Promise<Option[]> {
    return (ownLists[this.code] ?? []).map(([code, text]) => ({ code, description: this.text(text) }))
  }

  protected text(id: keyof typeof english): string {
    return (this.appStateStore.locale === SupportedLocales.Th ? thai : english)[id]
  }
}
