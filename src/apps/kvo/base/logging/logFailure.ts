import { NO_INTERNET_ERROR } from '../constants/network'
import { handleErrorStack } from './handleErrorStack'
import { Logger, LogLevel } from './Logger'

interface Circumstances {
  evenOffline?: boolean
  /** Made where the operation was begun, if that is not where its failure is logged. */
  trace?: Error
}

/** Logs what an operation failed with. An offline phone is no failure, but for the few that say so. */
export function logFailure(
  text: string,
  error: unknown,
  { evenOffline = false, trace = new Error() }: Circumstances = {}
): void {
  if (error === NO_INTERNET_ERROR && !evenOffline) return
  const { action, message, request, response } = handleErrorStack(trace, error)
  Logger.log(LogLevel.Error, action, request, response, message, text, error)
}
