import { NotDoneError } from '@core/network/errors'

/** Throws if a response with status 200 says that the change was refused. */
export function assertAccepted<T>(response: T): T {
  const { isSuccess } = (response ?? {}) as { isSuccess?: boolean }
  if (isSuccess === false) throw new NotDoneError('The service has refused the change')
  return response
}
