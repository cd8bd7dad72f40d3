import { settings } from '../build/settings'
import { randomHex } from '../device/randomHex'

type Sentry = typeof import('@sentry/react-native')
type Breadcrumb = import('@sentry/react-native').Breadcrumb

function withoutSecrets({ data, ...breadcrumb }: Breadcrumb): Breadcrumb {
  // The message may contain the name of a lead whose row was pressed.
  if (breadcrumb.category?.startsWith('ui.')) delete breadcrumb.message
  // Only keep the URL without its query, and the status. Queries, bodies and headers may contain IDs and tokens.
  return data?.url
    ? { ...breadcrumb, data: { url: String(data.url).split('?')[0], status: data.status_code ?? data.status } }
    : breadcrumb
}

/**
 * Turns off the native network breadcrumbs on iPhones, which contain the query of each request. The library's types
 * lack this option.
 */
const nativeOptions = { enableNetworkBreadcrumbs: false }

// The library is large, so it is only loaded if crash reporting is on.
const sentry: Promise<Sentry | undefined> = settings.crashReportsDsn
  ? import('@sentry/react-native').then(library => {
      library.init({
        dsn: settings.crashReportsDsn,
        ...nativeOptions,
        sendDefaultPii: false,
        beforeBreadcrumb: withoutSecrets,
        // Remove secrets again, since the library's native part has added its own breadcrumbs.
        beforeSend: ({ request: _, breadcrumbs, ...event }) => ({
          ...event,
          breadcrumbs: breadcrumbs?.map(withoutSecrets)
        })
      })
      return library
    })
  : Promise.resolve(undefined)

function withSentry(action: (library: Sentry) => void) {
  sentry.then(library => library && action(library)).catch(() => undefined)
}

interface Grouping {
  /** Reports with the same fingerprint are grouped into one issue. */
  fingerprint?: string[]
  /** Tags of this report only, unlike those of `setTag`. */
  tags?: Record<string, string>
  contexts?: Record<string, Record<string, unknown>>
}

export const crashReports = {
  /** Returns the ID of the report. */
  report(error: unknown, extra?: Record<string, unknown>, grouping?: Grouping): string {
    if (__DEV__) console.warn(error, extra ?? '')
    // Generate the ID here, since the library may not have loaded yet.
    const id = randomHex()
    withSentry(library => library.captureException(error, { event_id: id, captureContext: { extra, ...grouping } }))
    return id
  },
  /** Adds a breadcrumb to later reports. */
  addBreadcrumb: (message: string) => withSentry(library => library.addBreadcrumb({ message })),
  setTag: (name: string, value: string) => withSentry(library => library.setTag(name, value)),
  setUser: (user: { id?: string; [trait: string]: unknown } | null) => withSentry(library => library.setUser(user))
}
