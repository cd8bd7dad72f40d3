import type { AppState } from '../../../../stores/AppState'
import type { ListingRecord } from '../../record/ListingRecord'
import { ReferenceDataCodeType } from '../kinds'

export interface Option {
  code: string
  description: string
  isDisabled?: boolean
}

/** Where the options of a field come from. */
export class ReferenceData {
  constructor(
    readonly code: string,
    readonly codeType: ReferenceDataCodeType = ReferenceDataCodeType.Blank,
    /** The path of the value that the options depend on. */
    readonly parentCode?: string,
    readonly appStateStore?: AppState
  ) {}

  async getOptions(_listing: ListingRecord): Promise<Option[]> {
    return []
  }
}
