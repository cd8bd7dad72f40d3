import type { FieldName } from '@core/database/FieldName'
import type { Result } from '@core/results/Result'
import type { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import type { Atom, WritableAtom } from 'jotai'
import type { TextKey } from '../../texts/useTexts'

/** A field's validation result, and where to scroll if it is an error. */
export interface FieldCheck {
  /** Name under which the step finds the field when scrolling to an error. */
  scrollKey: string
  validationResultAtom: Atom<Result<unknown> | undefined>
}

/** Props that the step's fields have in common. Fields read their atoms themselves, so that only they render again. */
export interface FieldProps {
  /** Prefix of the test IDs. */
  id: string
  label: TextKey
  /** The field is hidden if the draft doesn't show the field with this name. */
  fieldName: FieldName
  /** Without a key, no permission restricts the field. */
  fieldKey?: ListingEditPermissionsKey
  isOptional?: boolean
  check?: FieldCheck
}

/** Stores a value in the draft. */
export type SetAtom<Value> = WritableAtom<null, [value: Value], unknown>
