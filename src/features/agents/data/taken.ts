import { NothingDone } from '@core/network/errors'

/** Fails with an answer of success that says no. */
export function taken<T>(answer: T): T {
  const { isSuccess } = (answer ?? {}) as { isSuccess?: boolean }
  if (isSuccess === false) throw new NothingDone('The service has not taken the change')
  return answer
}
