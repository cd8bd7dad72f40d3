import type { FieldName } from '@core/database/FieldName'
import type { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { useAtomValue } from 'jotai'
import { fieldEditabilityFamily } from '../flow/visibilityAtoms'

interface Field {
  fieldName: FieldName
  /** Name of the field's permission. Missing if no permission restricts the field. */
  fieldKey?: ListingEditPermissionsKey
}

export const useIsFieldEditable = ({ fieldName, fieldKey }: Field): boolean =>
  useAtomValue(fieldEditabilityFamily(fieldName, fieldKey))
