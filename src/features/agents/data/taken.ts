import { NotDoneError } from '@core/network/errors'

/** Throws if a response with status 200 says that the change was refused. */
export function taken<T>(answer: T): T {
  const { isSuccess } = (answer ?? {}) as { isSuccess?: boolean }
  if (isSuccess === false) throw new NotDoneError('The service has not taken the change')
  return answer
}
