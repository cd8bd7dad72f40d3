import type { FieldName } from '@core/database/FieldName'
import type { FieldConfig } from '@core/database/fieldRules'
import type { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { type FieldsVisibility, flagOf } from './fieldsVisibility'

interface FieldToEdit {
  fieldsConfig: readonly FieldConfig[]
  fieldName: FieldName
  /** Name of the field's permission. Missing if no permission restricts the field. */
  fieldKey?: ListingEditPermissionsKey
  currentListing: object
  /** Whether the agent may edit each field, according to the server. Fields without an entry may be edited. */
  listingEditPermissions?: Readonly<Record<string, boolean | null | undefined>> | null
  allFieldsVisibility?: Partial<FieldsVisibility> | null
}

export function checkIsFieldEditable(field: FieldToEdit): boolean {
  const { fieldsConfig, fieldName, fieldKey, currentListing, listingEditPermissions, allFieldsVisibility } = field
  const entry = fieldsConfig.find(({ id }) => id === fieldName)
  if (!entry) return false

  const draft = currentListing as Record<string, unknown>
  const isLocked = Object.entries(entry.readOnlyMap ?? {}).some(([name, values]) => {
    if (!fieldsConfig.some(({ id }) => id === name)) return true
    const isVisible = allFieldsVisibility?.[flagOf(name as FieldName)] ?? true
    const value = isVisible ? draft[name] : ''
    const flag = isVisible && typeof value === 'boolean' ? value : false
    const lockingValues: readonly unknown[] = values
    return lockingValues.length === 0 ? Boolean(value) : lockingValues.includes(value) || lockingValues.includes(flag)
  })
  return !isLocked && ((fieldKey && listingEditPermissions?.[fieldKey]) ?? true)
}
