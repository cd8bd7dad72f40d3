import type { FieldName } from '@core/database/FieldName'
import type { Result } from '@core/results/Result'
import type { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import type { Atom, WritableAtom } from 'jotai'
import type { TextKey } from '../../texts/useTexts'

/** A field's validation result, and where to scroll if it is an error. */
export interface FieldCheck {
  /** Unique key by which the step finds the field when scrolling to an error. */
  scrollKey: string
  validationResultAtom: Atom<Result<unknown> | undefined>
}

/** Props that the fields of all steps share. Each field reads its own atoms, so that the others don't re-render. */
export interface FieldProps {
  /** Prefix of the test IDs. */
  id: string
  label: TextKey
  /** Name of the field in the market's config, which decides whether the field is visible. */
  fieldName: FieldName
  /** Name of the field's permission. Missing if no permission restricts the field. */
  fieldKey?: ListingEditPermissionsKey
  isOptional?: boolean
  check?: FieldCheck
}

/** Stores a value in the draft. */
export type SetAtom<Value> = WritableAtom<null, [value: Value], unknown>
