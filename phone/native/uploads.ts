/*
 * Carries out HTTP requests for the app in the engine and reports each stage as an event.
 * `sendRequest` takes a different argument list on each platform and reduces it to the one that
 * `send` expects; `send` builds the body, waits for `network` and emits the outcome. The map of
 * abort controllers is shared by all of them: while a request's ID is in it, its events go out.
 */
import type { Platform } from '../builds'
import type { Engine, Globals } from '../Engine'
import type { Files } from './files'
import type { Network } from './network'

type Emit = (event: string, values: unknown[]) => void
type Part = { fieldName: string; headers: Globals; string?: string; uri?: string; name?: string }

/** The native module behind `XMLHttpRequest`. The app sends forms with it, because it reports the progress. */
export function networking(engine: Engine, platform: Platform, network: Network, files: Files, emit: Emit): Globals {
  const aborts = new Map<number, AbortController>()
  let count = 0

  const formOf = (parts: Part[]) => {
    const form = new FormData()
    for (const { fieldName, headers, string, uri, name } of parts) {
      // On iOS the headers are an object, otherwise a list of pairs. Either becomes a map, in
      // which only the lowercase name is found.
      const type = new Map<string, string>(platform === 'ios' ? Object.entries(headers) : [...(headers as [])]).get(
        'content-type'
      )
      if (string !== undefined) form.append(fieldName, string)
      else if (!type) throw new Error('Binary FormData part needs a content-type header.')
      else form.append(fieldName, new File([new Uint8Array(files.contentOf(uri))], name ?? '', { type }))
    }
    return form
  }

  async function send(id: number, method: string, url: string, headers: [string, string][], data: Globals) {
    const emitEvent = (event: string, ...values: unknown[]) => {
      // `abortRequest` removes the ID, so the error that the abort causes here isn't reported.
      if (aborts.has(id)) engine.guard(() => emit(event, engine.copy([id, ...values])))()
    }
    const abort = new AbortController()
    aborts.set(id, abort)
    try {
      const body = data.formData
        ? formOf(data.formData)
        : (data.string ?? (data.base64 && Buffer.from(data.base64, 'base64')))
      // A form's content type contains the boundary between its parts, which `Request` generates
      // itself. A header from the app would replace it with one that doesn't match the body.
      const kept = headers.filter(([name]) => !data.formData || name.toLowerCase() !== 'content-type')
      const response = await network(new Request(url, { method, headers: kept, body, signal: abort.signal }))
      emitEvent('didSendNetworkData', 100, 100)
      emitEvent('didReceiveNetworkResponse', response.status, Object.fromEntries(response.headers), url)
      emitEvent('didReceiveNetworkData', await response.text())
      emitEvent('didCompleteNetworkResponse', null, false)
    } catch (error) {
      emitEvent('didCompleteNetworkResponse', String(error), false)
    }
    aborts.delete(id)
  }

  return {
    sendRequest(...args: unknown[]) {
      if (platform === 'android') {
        const [method, url, id, headers, data] = args as [string, string, number, [string, string][], Globals]
        send(id, method, url, [...headers], data)
        return
      }
      const [{ method, url, headers, data }, done] = args as [Globals, (id: number) => void]
      count += 1
      // Pass on the ID before sending. If building the form throws, `send` emits the error before
      // it returns, and the app must know the ID by then.
      engine.guard(done)(count)
      send(count, method, url, Object.entries(headers), data)
    },
    abortRequest(id: number) {
      aborts.get(id)?.abort()
      aborts.delete(id)
    }
  }
}
