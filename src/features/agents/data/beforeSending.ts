import { NothingDone } from '@core/network/errors'
import { mayHaveHappened } from '@core/network/mayHaveHappened'

/** For what is read or checked before a change is sent: without an answer to it, nothing was done. */
export async function beforeSending<T>(read: () => Promise<T>): Promise<T> {
  try {
    return await read()
  } catch (error) {
    throw mayHaveHappened(error) ? new NothingDone('The change was not sent', { cause: error }) : error
  }
}
