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
    answer?: Response
    get status() {
      return this.answer?.status ?? -1
    }
    get statusText() {
      return this.answer?.statusText ?? ''
    }
    get url() {
      return this.answer?.url ?? ''
    }
    get redirected() {
      return false
    }
    get bodyUsed() {
      return false
    }
    get _rawHeaders() {
      return engine.copy([...(this.answer?.headers ?? [])])
    }
    async text() {
      return (await this.#whatCame()).toString()
    }
    async arrayBuffer() {
      return Bytes.from(await this.#whatCame()).buffer
    }
    /** On phones, `text` and `arrayBuffer` don't report that the connection was lost, either. */
    async #whatCame() {
      const pieces: Uint8Array[] = []
      try {
        for await (const piece of this.answer?.body ?? []) pieces.push(piece)
      } catch {}
      return Buffer.concat(pieces)
    }
    /** Emits each chunk as it arrives. */
    async startStreaming() {
      const pass = async () => {
        for await (const piece of this.answer?.body ?? []) this.emit('didReceiveResponseData', Bytes.from(piece))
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
    async start(url: string, { method, headers, credentials }: Init, body?: Uint8Array) {
      const request = new Request(url, {
        method,
        headers: [...headers],
        signal: this.#abort.signal,
        body: body && Buffer.from(body)
      })
      try {
        const answer = await network(request)
        this.response.answer = answer
        if (credentials === 'omit') return
        for (const cookie of answer.headers.getSetCookie()) cookies.set(cookie.slice(0, cookie.indexOf('=')), cookie)
      } catch (error) {
        throw new Failure(String(error))
      }
    }
    cancel() {
      this.#abort.abort()
    }
  }

  return { NativeRequest, NativeResponse }
}
