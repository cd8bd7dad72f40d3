import { NO_INTERNET_ERROR } from '../constants/network'
import { handleErrorStack } from './handleErrorStack'
import { Logger, LogLevel } from './Logger'

interface LogOptions {
  evenOffline?: boolean
  /** Error created where the operation started, for its stack trace. Needed if the failure is logged elsewhere. */
  trace?: Error
}

/** Logs a failed operation. Errors due to the phone being offline are only logged with `evenOffline`. */
export function logFailure(
  text: string,
  error: unknown,
  { evenOffline = false, trace = new Error() }: LogOptions = {}
): void {
  if (error === NO_INTERNET_ERROR && !evenOffline) return
  const { action, message, request, response } = handleErrorStack(trace, error)
  Logger.log(LogLevel.Error, action, request, response, message, text, error)
}
