import { NothingDone } from '@core/network/errors'
import { mayHaveHappened } from '@core/network/mayHaveHappened'

/** Wraps what is loaded or checked before a change is sent. If that fails, nothing has been changed. */
export async function beforeSending<T>(read: () => Promise<T>): Promise<T> {
  try {
    return await read()
  } catch (error) {
    throw mayHaveHappened(error) ? new NothingDone('The change was not sent', { cause: error }) : error
  }
}
