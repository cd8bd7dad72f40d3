import { NO_INTERNET_ERROR } from '../constants/network'
import { callingFrame, handleErrorStack, type StackFrame } from './handleErrorStack'
import { Logger, LogLevel } from './Logger'

interface Circumstances {
  evenOffline?: boolean
  /** Where the operation was begun, if that is not where its failure is logged. */
  frame?: StackFrame
}

/** Logs what an operation failed with. An offline phone is no failure, but for the few that say so. */
export function logFailure(text: string, error: unknown, { evenOffline = false, frame }: Circumstances = {}): void {
  if (error === NO_INTERNET_ERROR && !evenOffline) return
  const { action, message, request, response } = handleErrorStack(frame ?? callingFrame(), error)
  Logger.log(LogLevel.Error, action, request, response, message, text, error)
}
