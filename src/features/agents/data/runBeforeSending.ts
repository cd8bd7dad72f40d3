import { NotDoneError } from '@core/network/errors'
import { mayHaveSucceeded } from '@core/network/mayHaveSucceeded'

/** Runs a request that has to precede a change. If it fails, the error says that the change wasn't sent. */
export async function runBeforeSending<T>(read: () => Promise<T>): Promise<T> {
  try {
    return await read()
  } catch (error) {
    throw mayHaveSucceeded(error) ? new NotDoneError('The change was not sent', { cause: error }) : error
  }
}
