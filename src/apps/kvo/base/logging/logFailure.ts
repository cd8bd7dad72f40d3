import { NO_INTERNET_ERROR } from '../constants/network'
import { callingFrame, handleErrorStack } from './handleErrorStack'
import { Logger, LogLevel } from './Logger'

/** Logs what an operation failed with. An offline phone is no failure, but for the few that say so. */
export function logFailure(text: string, error: unknown, { evenOffline = false } = {}): void {
  if (error === NO_INTERNET_ERROR && !evenOffline) return
  const { action, message, request, response } = handleErrorStack(callingFrame(), error)
  Logger.log(LogLevel.Error, action, request, response, message, text, error)
}
