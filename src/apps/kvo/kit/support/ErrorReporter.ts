import { crashReports } from '@platform/vendors/crashReports'

interface ReportOptions {
  fingerprint?: string[]
  metadata?: { name: string; data: Record<string, unknown> }[]
  extras?: Record<string, unknown>
  tags?: Record<string, string>
}

export const ErrorReporter = {
  /** Reports an error. The tags also apply to all later reports, the other options only to this one. */
  captureException(error: unknown, { fingerprint, metadata = [], extras, tags = {} }: ReportOptions = {}) {
    for (const [name, value] of Object.entries(tags)) crashReports.setTag(name, value)
    const contexts = Object.fromEntries(metadata.map(({ name, data }) => [name, data]))
    crashReports.report(error, extras, { fingerprint, contexts })
  },

  /** Sets or removes the user for later reports, and clears all data of the previous user. */
  setUser(user?: Parameters<typeof crashReports.setUser>[0]) {
    crashReports.setUser(null)
    if (user) crashReports.setUser(user)
  }
}
