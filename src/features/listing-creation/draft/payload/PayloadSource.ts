import type { FieldName } from '@core/database/FieldName'
import type { FieldConfig } from '@core/database/fieldRules'
import { getFieldsConfig } from '@core/database/getFieldsConfig'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import type { UnconfirmedSave } from '@core/network/unconfirmedSave'
import type { BuildProfile } from '@platform/build/BuildProfile'
import type { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { checkIsFieldEditable } from '../checkIsFieldEditable'
import { type FieldsVisibility, flagOf } from '../fieldsVisibility'
import type { Answers } from '../readListing'
import { ConstructorMode } from './constants'
import { getFieldValueByMode } from './fieldValues'
import { RepositoryHelpers } from './RepositoryHelpers'

/** A version of the draft, as read from the server or sent there, with the fields that were visible at the time. */
export interface EarlierDraft {
  draft: ListingCreationEntity
  visibility: Partial<FieldsVisibility>
  /** The listing's data before this version was saved, and as sent. Only set if the response to the save was lost. */
  save?: Pick<UnconfirmedSave<Answers>, 'before' | 'sent'>
}

/** All data for building a payload. New listings have no permissions yet, and no earlier versions on the server. */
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
   * Read all fields with this method, so that answers to hidden questions are never sent.
   */
  valueOf<T>(field: FieldName, value: T | null | undefined, key?: ListingEditPermissionsKey): T | null | undefined {
    return this.isUpdate && !this.isEditable(field, key) ? undefined : this.ifVisible(flagOf(field), value)
  }

  /** Returns what to send for a field, depending on its visibility. With a permission, use `valueOf` instead. */
  ifVisible<T>(flag: keyof FieldsVisibility, value: T | null | undefined): T | null | undefined {
    return this.visibility[flag] ? getFieldValueByMode(true, value, this.mode) : this.valueIfHidden(flag)
  }

  /**
   * Returns the codes to send for a field that the draft stores as a comma-separated string. An empty list clears the
   * codes on the server.
   */
  codesOf(field: FieldName, joined: string | null): string[] | undefined {
    const codes = this.valueOf(field, RepositoryHelpers.stringToArray(joined))
    return codes === null ? [] : codes
  }

  /**
   * Returns what to send for a hidden field. In an update, null clears the field. If the field was already hidden
   * before, returns undefined to keep its value, which the agent has never seen.
   */
  valueIfHidden(flag: keyof FieldsVisibility): null | undefined {
    const wasHidden = this.earlier.length > 0 && this.earlier.every(({ visibility }) => visibility[flag] === false)
    return this.isUpdate && !wasHidden ? null : undefined
  }
}
