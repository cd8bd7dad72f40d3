import type { FieldName } from '@core/database/FieldName'
import type { Result } from '@core/results/Result'
import type { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import type { Atom, WritableAtom } from 'jotai'
import type { TextKey } from '../../texts/useTexts'

/** Where a field tells whether it is in error. */
export interface FieldCheck {
  /** Names the field to the step, which scrolls to it. */
  scrollKey: string
  verdictAtom: Atom<Result<unknown> | undefined>
}

/** What the fields of the step have in common. They read their atoms themselves, so that only they are drawn anew. */
export interface FieldProps {
  /** The test ids of its parts begin with it. */
  id: string
  label: TextKey
  /** Where the draft does not show this field, nothing is drawn. */
  fieldName: FieldName
  /** Without one, no permission restricts the field. */
  fieldKey?: ListingEditPermissionsKey
  isOptional?: boolean
  check?: FieldCheck
}

/** Stores a value in the draft. */
export type SetAtom<Value> = WritableAtom<null, [value: Value], unknown>
