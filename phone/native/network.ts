/*
 * Carries the app's `fetch` calls to a `Network` function instead of a real connection. The app
 * creates a response, hands it to a request and starts that. `start` fills in the response once
 * the network has answered, and only then do the response's getters and body methods have
 * something to return. Cookies from the answers go to the memory that web views share.
 */
import type { Engine, Globals } from '../Engine'
import { SharedObject } from './expoClasses'
import type { Memory } from './storage'

/** Responds to the app's requests. A rejection is a lost connection. */
export type Network = (request: Request) => Promise<Response>

interface Init {
  method: string
  headers: [string, string][]
  credentials: string
}

/** The native module behind Expo's `fetch`. */
export function expoFetch(engine: Engine, network: Network, { cookies }: Memory): Globals {
  const { Uint8Array: Bytes, Error: Failure } = engine.globals

  class NativeResponse extends SharedObject {
    received?: Response
    get status() {
      // Stands until `start` has received a response.
      return this.received?.status ?? -1
    }
    get statusText() {
      return this.received?.statusText ?? ''
    }
    get url() {
      return this.received?.url ?? ''
    }
    get redirected() {
      return false
    }
    get bodyUsed() {
      return false
    }
    get _rawHeaders() {
      return engine.copy([...(this.received?.headers ?? [])])
    }
    async text() {
      return (await this.#readBody()).toString()
    }
    async arrayBuffer() {
      return Bytes.from(await this.#readBody()).buffer
    }
    /** On phones, `text` and `arrayBuffer` don't report that the connection was lost, either. */
    async #readBody() {
      const pieces: Uint8Array[] = []
      try {
        // Pieces that came before the connection broke are kept, so the caller gets a shortened
        // body.
        for await (const piece of this.received?.body ?? []) pieces.push(piece)
      } catch {}
      return Buffer.concat(pieces)
    }
    /** Emits each chunk as it arrives. */
    async startStreaming() {
      // Isn't awaited below, so `startStreaming` returns while the chunks are still arriving. The
      // stream ends with either `didComplete` or `didFailWithError`, and the latter is how a lost
      // connection shows here.
      const pass = async () => {
        for await (const piece of this.received?.body ?? []) this.emit('didReceiveResponseData', Bytes.from(piece))
        this.emit('didComplete')
      }
      pass().catch(error => this.emit('didFailWithError', String(error)))
      return null
    }
    cancelStreaming() {}
  }

  class NativeRequest extends SharedObject {
    #abort = new AbortController()

    constructor(readonly response: NativeResponse) {
      super()
    }
    /**
     * Resolves when the network has answered. The body is left unread for the response's own
     * methods.
     */
    async start(url: string, { method, headers, credentials }: Init, body?: Uint8Array) {
      const request = new Request(url, {
        method,
        headers: [...headers],
        signal: this.#abort.signal,
        body: body && Buffer.from(body)
      })
      try {
        const response = await network(request)
        this.response.received = response
        // The response is already set at this point, so `omit` only skips storing the cookies.
        if (credentials === 'omit') return
        // The name is the key and the whole header the value: `sid=abc; Path=/` is stored under
        // `sid`. A later cookie of the same name replaces it, whatever its path.
        for (const cookie of response.headers.getSetCookie()) cookies.set(cookie.slice(0, cookie.indexOf('=')), cookie)
      } catch (error) {
        // Turns a rejection of the network, or an abort that it passes on, into an error of the
        // engine's own type.
        throw new Failure(String(error))
      }
    }
    cancel() {
      this.#abort.abort()
    }
  }

  return { NativeRequest, NativeResponse }
}
