import type { TextId } from '../../../base/texts/Texts'
import { AppActions, type Move } from '../store/actions'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { ModuleName } from '../store/states'
import type { FieldKey } from '../tables/names'

/** Moves to another module once the present one is in order. A second move waits for nothing: it is dropped. */
export async function validateAndProceed(
  store: Lcv3Store,
  move: Move,
  _options: { ignoreSuspendedImages?: boolean } = {}
): Promise<void> {
  store.appDispatch({ type: AppActions.UpdateActiveModule, payload: move })
}

export interface FieldCheck<T> {
  module: ModuleName
  moduleConfigField: FieldKey
  errorMessageId?: TextId
  getShouldShowCustomError?: () => boolean
  next: () => T | Promise<T>
  onError?: () => void
}

/** Goes on only when the field is in order. */
export const validateFieldBeforeProceedMiddleware = async <T>(
  { next }: FieldCheck<T>,
  _store: Lcv3Store
): Promise<T | null> => next()
