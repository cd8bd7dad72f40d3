import type { ListingRecord } from '../../record/ListingRecord'
import { read } from '../../record/paths'
import type { TypeOfAttributes } from '../kinds'
import type { Option } from '../options/ReferenceData'
import type { AttributeRule, RuleAction } from '../RuleSet'

/**
 * A condition or setting that the rules add to a field. Conditions override `isValid`. Settings only configure the
 * field's component, and don't use `isValid`.
 */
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
