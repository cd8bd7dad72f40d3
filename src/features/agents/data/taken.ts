import { NothingDone } from '@core/network/errors'
/** The service has surely not made the change. */
export class NotTakenError extends NothingDone {}

/** Fails with an answer that says so itself. */
export function taken<T>(answer: T): T {
  const { isSuccess } = (answer ?? {}) as { isSuccess?: boolean }
  if (isSuccess === false) throw new NotTakenError('The service has not taken the change')
  return answer
}
