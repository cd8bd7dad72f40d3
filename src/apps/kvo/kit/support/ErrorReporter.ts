import { crashReports } from '@platform/crashReports'

interface ReportOptions {
  fingerprint?: string[]
  metadata?: { name: string; data: Record<string, unknown> }[]
  extras?: Record<string, unknown>
  tags?: Record<string, string>
}

export const ErrorReporter = {
  /** Reports an error. The tags stay on every later report, everything else belongs to this one. */
  captureException(error: unknown, { fingerprint, metadata = [], extras, tags = {} }: ReportOptions = {}) {
    for (const [name, value] of Object.entries(tags)) crashReports.setTag(name, value)
    const contexts = Object.fromEntries(metadata.map(({ name, data }) => [name, data]))
    crashReports.report(error, extras, { fingerprint, contexts })
  },

  /** Names whose errors these are, or nobody's. Nothing of an earlier user remains. */
  setUser(user?: Parameters<typeof crashReports.setUser>[0]) {
    crashReports.setUser(null)
    if (user) crashReports.setUser(user)
  }
}
