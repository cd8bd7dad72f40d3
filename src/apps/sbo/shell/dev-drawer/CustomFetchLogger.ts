import { withoutSecrets } from '@core/logging/withoutSecrets'
import { readText } from '@platform/network/readBody'

const secretHeaders = ['cookie', 'set-cookie', 'x-cookie', 'x-set-cookie', 'authorization']

function headersOf(headers?: HeadersInit): Record<string, string> {
  const shown = [...new Headers(headers)].filter(([name]) => !secretHeaders.includes(name.toLowerCase()))
  return Object.fromEntries(shown.map(([name, value]) => [name, withoutSecrets(value)]))
}

/** Returns the body without secrets, parsed if it is JSON. */
function readable(body: unknown): unknown {
  if (typeof body !== 'string') return body && `[${(body as object).constructor.name}]`
  const text = withoutSecrets(body)
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

function colorOf(status: number): string {
  if (status >= 500) return '#D32F2F'
  return status >= 400 ? '#FFC107' : '#8BC34A'
}

async function log([input, options]: Parameters<typeof fetch>, response: Response, duration: number): Promise<void> {
  const { status, statusText } = response
  const address = input instanceof Request ? input.url : String(input)
  const color = colorOf(status)
  const title = [
    `%c${options?.method ?? 'GET'}%c`,
    `${withoutSecrets(address)} -`,
    ...(status ? [`%c${status}`] : []),
    ...(statusText ? [statusText] : []),
    `%c(in ${duration} ms)`
  ].join(' ')
  const styles = [
    `color: ${color}; font-weight: lighter;`,
    'color: inherit; font-weight: lighter',
    ...(status ? [`color: ${color}`] : []),
    'color: gray; font-weight: lighter'
  ]
  // Don't read a stream: it never ends.
  const isStream = response.headers.get('content-type')?.includes('event-stream')
  const body = isStream ? '[stream]' : readable(await readText(response))

  console.groupCollapsed(title, ...styles)
  if (options) console.log('Request', headersOf(options.headers), readable(options.body))
  console.log('Response', headersOf(response.headers), body)
  console.groupEnd()
}

/** Logs all requests and responses in the console, for testers. */
export const CustomFetchLogger = {
  enabled: true,

  install(): void {
    const send = globalThis.fetch
    globalThis.fetch = async (...request) => {
      const start = Date.now()
      const response = await send(...request)
      try {
        if (CustomFetchLogger.enabled) log(request, response.clone(), Date.now() - start).catch(() => undefined)
      } catch {
        // Logging must never affect the caller.
      }
      return response
    }
  }
}
