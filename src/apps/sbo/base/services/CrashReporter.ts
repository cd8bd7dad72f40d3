import { crashReports } from '@platform/vendors/crashReports'

interface Details {
  extras?: Record<string, unknown>
  tags?: Record<string, string>
  metadata?: { name: string; data: Record<string, unknown> }[]
}

interface CrashUser {
  id?: string
  [trait: string]: unknown
}

export const CrashReporter = {
  /** Reports a caught error. The details are attached to this report only. */
  reportHandledException(error: unknown, { extras, tags, metadata }: Details = {}): void {
    const contexts = metadata && Object.fromEntries(metadata.map(({ name, data }) => [name, data]))
    crashReports.report(error, extras, { ...(tags && { tags }), ...(contexts && { contexts }) })
  },

  /** Sets the user for later reports. Without a user, they are anonymous. */
  setUser(user?: CrashUser): void {
    crashReports.setUser(null)
    if (user) crashReports.setUser(user)
  }
}
