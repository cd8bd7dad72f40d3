import type { ObservableUseCase } from '@core/results/ObservableUseCase'
import type { Result } from '@core/results/Result'
import { invokeAtom } from '@core/results/rootContainer'
import { type Atom, atom, type Getter, type WritableAtom } from 'jotai'
import { lastValueFrom } from 'rxjs'
import { listingCreationIdAtom } from '../flow/routeAtoms'
import { bindCheck, type CheckAtom, type CheckOptions } from './bindCheck'
import { DebouncedWrite } from './DebouncedWrite'
import { editsAtom } from './edits'

type UseCase<Input> = new (...collaborators: never[]) => ObservableUseCase<[Input], unknown>

interface FieldOptions<Value, Input> {
  set: UseCase<Input>
  /** Converts the field's value to the input of the `set` use case. */
  input: (draftId: string, value: Value, get: Getter) => Input
  /** Delay before typed text is stored, in ms. */
  debounceTime?: number
  /** Checks of other fields that depend on this one. They run after this field has changed. */
  checks?: readonly CheckAtom[]
  /** Returns whether to run the checks for a new value. By default, they always run. */
  isChecked?: (value: Value) => boolean
}

type SetAtoms<Value> = [
  setActionAtom: WritableAtom<null, [value: Value], Promise<void>>,
  setResultAtom: Atom<Result<unknown> | undefined>
]
type CheckAtoms<T> = [validateAction: CheckAtom<T>, validateResultAtom: Atom<Result<T> | undefined>]

/**
 * Creates a field's atoms: a setter and its latest result. With `validate`, also a check and its latest result.
 *
 *   export const [setRoomTypeActionAtom, setRoomTypeResultAtom, validateRoomTypeAction, validateRoomTypeResultAtom] =
 *     bindField({
 *       set: SetRoomTypeUseCase,
 *       input: (id, code: string) => ({ id, code }),
 *       validate: ValidateRoomTypeUseCase
 *     })
 *
 * Values are stored one after the other, even if the screen has closed. Only the latest one is checked.
 */
export function bindField<Value, Input, Flags extends unknown[], T>(
  options: FieldOptions<Value, Input> & CheckOptions<Flags, T>
): [...SetAtoms<Value>, ...CheckAtoms<T>]
export function bindField<Value, Input>(options: FieldOptions<Value, Input>): SetAtoms<Value>
export function bindField<Value, Input>({
  set: SetUseCase,
  input,
  debounceTime,
  checks = [],
  isChecked = () => true,
  ...checkOptions
}: FieldOptions<Value, Input> & Partial<CheckOptions<never[], unknown>>): unknown[] {
  const { validate } = checkOptions
  const check = validate && bindCheck({ ...checkOptions, validate })
  const allChecks = check ? [check[0], ...checks] : checks

  const resultAtom = atom<Result<unknown> | undefined>(undefined)
  const writesAtom = atom(get => ({
    debounced: new DebouncedWrite(get(editsAtom)),
    last: Promise.resolve() as Promise<unknown>,
    newest: 0
  }))

  const setActionAtom = atom(null, async (get, set, value: Value): Promise<void> => {
    const draftId = get(listingCreationIdAtom)
    if (!draftId) throw new Error('There is no draft yet')
    const writes = get(writesAtom)

    function write() {
      const writeNumber = ++writes.newest
      const written = writes.last.then(async () => {
        const result = await lastValueFrom(get(invokeAtom)(SetUseCase, input(draftId!, value, get)))
        if (writeNumber !== writes.newest) return
        set(resultAtom, result)
        if (isChecked(value)) for (const checkAtom of allChecks) set(checkAtom)
      })
      writes.last = written.catch(() => undefined)
      return written
    }
    await (debounceTime ? writes.debounced.schedule(debounceTime, write) : get(editsAtom).run(write))
  })

  return [setActionAtom, atom(get => get(resultAtom)), ...(check ?? [])]
}
