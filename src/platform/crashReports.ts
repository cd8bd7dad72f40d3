import { randomHex } from './randomHex'
import { settings } from './settings'

type Sentry = typeof import('@sentry/react-native')
type Breadcrumb = import('@sentry/react-native').Breadcrumb

function withoutSecrets({ data, ...breadcrumb }: Breadcrumb): Breadcrumb {
  // What was pressed may be named after a lead.
  if (breadcrumb.category?.startsWith('ui.')) delete breadcrumb.message
  // Addresses may hold identifiers and tokens in their query; bodies and headers always may.
  return data?.url
    ? { ...breadcrumb, data: { url: String(data.url).split('?')[0], status: data.status_code ?? data.status } }
    : breadcrumb
}

/** The library's types do not know it. On iPhones, its native half would note each request, query and all. */
const nativeOptions = { enableNetworkBreadcrumbs: false }

// The library is large and only needed where reports have somewhere to go.
const sentry: Promise<Sentry | undefined> = settings.crashReportsDsn
  ? import('@sentry/react-native').then(library => {
      library.init({
        dsn: settings.crashReportsDsn,
        ...nativeOptions,
        sendDefaultPii: false,
        beforeBreadcrumb: withoutSecrets,
        // By then, the native half has added what it has noted itself.
        beforeSend: ({ request: _, breadcrumbs, ...event }) => ({
          ...event,
          breadcrumbs: breadcrumbs?.map(withoutSecrets)
        })
      })
      return library
    })
  : Promise.resolve(undefined)

function use(action: (library: Sentry) => void) {
  sentry.then(library => library && action(library)).catch(() => undefined)
}

interface Grouping {
  /** Reports with the same fingerprint count as one fault. */
  fingerprint?: string[]
  /** Of this report alone; those of `setTag` stay on later ones. */
  tags?: Record<string, string>
  contexts?: Record<string, Record<string, unknown>>
}

export const crashReports = {
  /** Gives the identifier under which the report can be found. */
  report(error: unknown, extra?: Record<string, unknown>, grouping?: Grouping): string {
    if (__DEV__) console.warn(error, extra ?? '')
    // Made here, since the library that would name the report may not have loaded yet.
    const id = randomHex()
    use(library => library.captureException(error, { event_id: id, captureContext: { extra, ...grouping } }))
    return id
  },
  /** Says in the next reports what was going on before. */
  addLine: (message: string) => use(library => library.addBreadcrumb({ message })),
  setTag: (name: string, value: string) => use(library => library.setTag(name, value)),
  setUser: (user: { id?: string; [trait: string]: unknown } | null) => use(library => library.setUser(user))
}
