import { crashReports } from '@platform/crashReports'

interface ReportOptions {
  fingerprint?: string[]
  metadata?: { name: string; data: Record<string, unknown> }[]
  extras?: Record<string, unknown>
  tags?: Record<string, string>
}

export const ErrorReporter = {
  /** Reports an error. Tags also stay on all later reports, everything else only applies to this one. */
  captureException(error: unknown, { fingerprint, metadata = [], extras, tags = {} }: ReportOptions = {}) {
    for (const [name, value] of Object.entries(tags)) crashReports.setTag(name, value)
    const contexts = Object.fromEntries(metadata.map(({ name, data }) => [name, data]))
    crashReports.report(error, extras, { fingerprint, contexts })
  },

  /** Sets the user of later reports, or none. Clears all data of the previous user. */
  setUser(user?: Parameters<typeof crashReports.setUser>[0]) {
    crashReports.setUser(null)
    if (user) crashReports.setUser(user)
  }
}
