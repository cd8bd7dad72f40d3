import { withTimeout } from './exchange'

/**
 * Waits at most five seconds for a response that isn't essential, then resolves to undefined, as after a failure. Wrap
 * only the request, not the code that stores its response, so that a late response changes nothing.
 */
export const bestEffort = <T>(response: Promise<T>, timeout = 5000): Promise<T | undefined> =>
  withTimeout(timeout, response).catch(() => undefined)
