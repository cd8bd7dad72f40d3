import { withoutSecrets } from '@core/logging/withoutSecrets'

export const LOG_LEVELS = ['NONE', 'ERROR', 'VERBOSE'] as const
export type LogLevel = (typeof LOG_LEVELS)[number]

/** Log level for GraphQL errors, which only testers can change. "VERBOSE" adds the stack trace. */
export const logging: { level: LogLevel } = { level: 'NONE' }

/** Logs a request's error to the console. The GraphQL client sends errors to the crash reporter itself. */
export function apolloClientLogger({ key, error }: { key: string; error: unknown }): void {
  if (logging.level === 'NONE') return
  const stack = logging.level === 'VERBOSE' && error instanceof Error ? error.stack : undefined
  console.warn(`${key}: ${withoutSecrets(stack ?? String(error))}`)
}
