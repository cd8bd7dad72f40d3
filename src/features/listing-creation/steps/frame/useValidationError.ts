import type { Result } from '@core/results/Result'
import { type Atom, atom } from 'jotai'
import { useAtomProperty } from '../../fields/useAtomProperty'
import type { FieldCheck } from './FieldProps'

const unchecked = atom<Result<unknown> | undefined>(undefined)

/** Returns the error found by the last check of a field. Only renders again when the error changes. */
export function useValidationError(
  validationResultAtom: FieldCheck['validationResultAtom'] = unchecked
): Error | undefined {
  return useAtomProperty(validationResultAtom as Atom<{ exception?: Error }>, 'exception')
}
