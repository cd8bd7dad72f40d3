import { withoutSecrets } from '@core/logging/withoutSecrets'

export const LOG_LEVELS = ['NONE', 'ERROR', 'VERBOSE'] as const
export type LogLevel = (typeof LOG_LEVELS)[number]

/** Only testers see what is logged. With "VERBOSE" it says where a failure comes from, too. */
export const logging: { level: LogLevel } = { level: 'NONE' }

/** Where screens leave failures of their own requests; the client itself has reported them. */
export function apolloClientLogger({ key, error }: { key: string; error: unknown }): void {
  if (logging.level === 'NONE') return
  const stack = logging.level === 'VERBOSE' && error instanceof Error ? error.stack : undefined
  console.warn(`${key}: ${withoutSecrets(stack ?? String(error))}`)
}
