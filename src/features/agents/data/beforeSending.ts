import { NotDoneError } from '@core/network/errors'
import { mayHaveSucceeded } from '@core/network/mayHaveSucceeded'

/** Wraps what is loaded or checked before a change is sent. If that fails, nothing has been changed. */
export async function beforeSending<T>(read: () => Promise<T>): Promise<T> {
  try {
    return await read()
  } catch (error) {
    throw mayHaveSucceeded(error) ? new NotDoneError('The change was not sent', { cause: error }) : error
  }
}
