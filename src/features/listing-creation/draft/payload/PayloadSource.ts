import type { FieldName } from '@core/database/FieldName'
import type { FieldConfig } from '@core/database/fieldRules'
import { getFieldsConfig } from '@core/database/getFieldsConfig'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import type { UnconfirmedSave } from '@core/network/unconfirmedSave'
import type { BuildProfile } from '@platform/BuildProfile'
import type { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { checkIsFieldEditable } from '../checkIsFieldEditable'
import { type FieldsVisibility, flagOf } from '../fieldsVisibility'
import type { Answers } from '../readListing'
import { ConstructorMode } from './constants'
import { getFieldValueByMode } from './fieldValues'
import { RepositoryHelpers } from './RepositoryHelpers'

/** A state that the listing may have on the server, with the fields that were visible then. */
export interface EarlierDraft {
  draft: ListingCreationEntity
  visibility: Partial<FieldsVisibility>
  /** Only for a save whose response was lost. */
  save?: Pick<UnconfirmedSave<Answers>, 'before' | 'sent'>
}

/** Everything that a payload is built from. New listings have no permissions yet, and no `earlier` states. */
export class PayloadSource {
  readonly isUpdate: boolean
  private readonly config: readonly FieldConfig[]

  constructor(
    readonly draft: ListingCreationEntity,
    readonly visibility: Partial<FieldsVisibility>,
    readonly profile: BuildProfile,
    readonly mode: ConstructorMode,
    readonly earlier: readonly EarlierDraft[] = []
  ) {
    this.isUpdate = mode === ConstructorMode.Update
    this.config = getFieldsConfig(profile)
  }

  isEditable(fieldName: FieldName, fieldKey?: ListingEditPermissionsKey): boolean {
    return checkIsFieldEditable({
      fieldsConfig: this.config,
      fieldName,
      fieldKey,
      currentListing: this.draft,
      listingEditPermissions: this.isUpdate ? this.draft.listingEditPermissions : undefined,
      allFieldsVisibility: this.visibility
    })
  }

  /**
   * Returns a field's value for the payload, or undefined if the market lacks the field or the agent may not change it.
   * Every member of a payload goes through here, so that answers to hidden questions are never sent.
   */
  valueOf<T>(field: FieldName, value: T | null | undefined, key?: ListingEditPermissionsKey): T | null | undefined {
    return this.isUpdate && !this.isEditable(field, key) ? undefined : this.ifVisible(flagOf(field), value)
  }

  /** Like `valueOf`, for values without a permission. */
  ifVisible<T>(flag: keyof FieldsVisibility, value: T | null | undefined): T | null | undefined {
    return this.visibility[flag] ? getFieldValueByMode(true, value, this.mode) : this.valueIfHidden(flag)
  }

  /** Like `valueOf`, for codes that the draft stores as one string. An empty list clears the old codes. */
  codesOf(field: FieldName, joined: string | null): string[] | undefined {
    const codes = this.valueOf(field, RepositoryHelpers.stringToArray(joined))
    return codes === null ? [] : codes
  }

  /**
   * Returns the value for a hidden field. Null clears it in an update, unless it was hidden before, too: then the agent
   * has never seen its value.
   */
  valueIfHidden(flag: keyof FieldsVisibility): null | undefined {
    const wasHidden = this.earlier.length > 0 && this.earlier.every(({ visibility }) => visibility[flag] === false)
    return this.isUpdate && !wasHidden ? null : undefined
  }
}
