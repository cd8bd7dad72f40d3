import { withoutSecrets } from '@core/logging/withoutSecrets'
import { crashReports } from '@platform/vendors/crashReports'

export const LogLevel = { Error: 'ERROR', Warn: 'WARN', Info: 'INFO', Debug: 'DEBUG' } as const
export type LogLevel = (typeof LogLevel)[keyof typeof LogLevel]

const SEND_TO_CRASHLYTICS: readonly LogLevel[] = [LogLevel.Error]

class LoggerService {
  /** Sends errors to crash reporting, with up to two lines of context. Ignores other log levels. */
  log(
    level: LogLevel,
    action?: unknown,
    request?: unknown,
    response?: unknown,
    message?: unknown,
    ...lines: [line?: unknown, error?: unknown]
  ): void {
    if (!SEND_TO_CRASHLYTICS.includes(level)) return
    for (const line of lines) if (line) crashReports.addBreadcrumb(withoutSecrets(String(line)))
    const record = { Action: action, 'Request Info': request, 'Response Info': response, message }
    crashReports.report(new Error(`${level}: ${withoutSecrets(toJson(record))}`))
  }

  logError = this.at(LogLevel.Error)
  logWarn = this.at(LogLevel.Warn)
  logInfo = this.at(LogLevel.Info)
  logDebug = this.at(LogLevel.Debug)

  private at(level: LogLevel) {
    return (action?: unknown, request?: unknown, response?: unknown) => this.log(level, action, request, response, null)
  }
}

function toJson(record: object): string {
  try {
    return JSON.stringify(record)
  } catch (error) {
    // Logging must never throw.
    return String(error)
  }
}

export const Logger = new LoggerService()
