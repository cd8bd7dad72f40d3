import { withoutSecrets } from '@core/logging/withoutSecrets'

export const LOG_LEVELS = ['NONE', 'ERROR', 'VERBOSE'] as const
export type LogLevel = (typeof LOG_LEVELS)[number]

/** Only testers can switch logging on. "VERBOSE" adds the stack trace. */
export const logging: { level: LogLevel } = { level: 'NONE' }

/** Logs errors of a screen's own requests. The GraphQL client has already reported them. */
export function apolloClientLogger({ key, error }: { key: string; error: unknown }): void {
  if (logging.level === 'NONE') return
  const stack = logging.level === 'VERBOSE' && error instanceof Error ? error.stack : undefined
  console.warn(`${key}: ${withoutSecrets(stack ?? String(error))}`)
}
