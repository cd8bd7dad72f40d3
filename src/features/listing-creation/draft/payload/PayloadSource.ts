import type { FieldName } from '@core/database/FieldName'
import type { FieldConfig } from '@core/database/fieldRules'
import { getFieldsConfig } from '@core/database/getFieldsConfig'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import type { BuildProfile } from '@platform/BuildProfile'
import type { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { checkIsFieldEditable } from '../checkIsFieldEditable'
import { type FieldsVisibility, flagOf } from '../fieldsVisibility'
import { ConstructorMode } from './constants'
import { getFieldValueByMode } from './fieldValues'

/** What a payload is made from. A new listing has no permissions yet. */
export class PayloadSource {
  readonly isUpdate: boolean
  private readonly config: readonly FieldConfig[]

  constructor(
    readonly draft: ListingCreationEntity,
    readonly visibility: Partial<FieldsVisibility>,
    readonly profile: BuildProfile,
    readonly mode: ConstructorMode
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
   * What the payload says of a field. An update also empties it where it is hidden by now, but never touches one that
   * the market does not have or the agent may not change.
   */
  valueOf<T>(
    field: FieldName,
    value: T | null | undefined,
    key?: ListingEditPermissionsKey,
    isVisible: boolean | undefined = this.visibility[flagOf(field)]
  ): T | null | undefined {
    if (!this.isUpdate) return getFieldValueByMode(isVisible, value)
    return this.isEditable(field, key) ? (getFieldValueByMode(isVisible, value, this.mode) ?? null) : undefined
  }
}
