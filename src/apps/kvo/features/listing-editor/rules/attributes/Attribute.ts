import type { ListingRecord } from '../../record/ListingRecord'
import { read } from '../../record/paths'
import type { TypeOfAttributes } from '../kinds'
import type { Option } from '../options/ReferenceData'
import type { AttributeRule, RuleAction } from '../RuleSet'

/** Something that holds for a field or not, and what follows from it. Kinds that only tell components something never hold. */
export class Attribute {
  readonly field?: string
  readonly is: TypeOfAttributes
  readonly value?: unknown
  readonly onAction?: RuleAction
  readonly onSuccess?: RuleAction

  constructor({ field, is, value, onAction, onSuccess }: AttributeRule) {
    Object.assign(this, { field, value, onAction, onSuccess })
    this.is = is
  }

  isValid(_value: undefined, _listing: ListingRecord, _options?: readonly Option[]): boolean {
    return false
  }

  protected read(listing: ListingRecord): unknown {
    return this.field && read(listing, this.field)
  }
}
