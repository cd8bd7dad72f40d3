import { ConnectionError, HTTPError } from './errors'
import { exchange, isPage } from './exchange'
import { parseAnswer } from './parseAnswer'

export interface HttpRequest {
  method: string
  url: string
  headers: Headers
  /** Kept whole, so that a request can be sent again. */
  body?: string | FormData | Blob
  timeout: number | false
  /** Cancels the request; the flavours' own clients use it. */
  signal?: AbortSignal
  /** Says nothing of the agent who asks. */
  isAnonymous?: boolean
  /** Keeps phones from adding cookies of their own. */
  credentials?: 'omit'
}

/** Sends a request and gives any answer, whatever its status. */
export type Send = (request: HttpRequest) => Promise<Response>

type QueryValue = string | number | boolean | null | undefined

interface Defaults {
  /** The address that paths are relative to. */
  prefix?: string
  headers?: Record<string, string>
  query?: Record<string, QueryValue>
  /** For services of others: they get no sign-in. */
  isAnonymous?: boolean
}

export interface RequestOptions {
  /** Replaces defaults of the same name. What is undefined is left out. */
  query?: Record<string, QueryValue | readonly QueryValue[]>
  headers?: Record<string, string>
  json?: unknown
  form?: Record<string, string>
  body?: string | FormData | Blob
  /** In milliseconds. */
  timeout?: number | false
  /** For answers in which an empty field says something else than a missing one. */
  keepsNull?: boolean
}

const usualTimeout = 30_000

/** The client that every service client extends. It sends each request once: some cost credits. */
export class HttpClient {
  constructor(
    private readonly send: Send,
    private readonly defaults: Defaults = {}
  ) {}

  extend({ prefix, headers, query, isAnonymous }: Defaults): HttpClient {
    return new HttpClient(this.send, {
      prefix: prefix ?? this.defaults.prefix,
      isAnonymous: isAnonymous ?? this.defaults.isAnonymous,
      headers: { ...this.defaults.headers, ...headers },
      query: { ...this.defaults.query, ...query }
    })
  }

  get = <T>(path: string, options?: RequestOptions) => this.json<T>('GET', path, options)
  post = <T>(path: string, options?: RequestOptions) => this.json<T>('POST', path, options)
  put = <T>(path: string, options?: RequestOptions) => this.json<T>('PUT', path, options)
  patch = <T>(path: string, options?: RequestOptions) => this.json<T>('PATCH', path, options)
  delete = <T>(path: string, options?: RequestOptions) => this.json<T>('DELETE', path, options)

  /** The answer's JSON, if it has any; a failing status is an `HTTPError`. */
  private async json<T>(method: string, path: string, options: RequestOptions = {}): Promise<T> {
    const request = this.build(method, path, options)
    const { response, text } = await exchange(this.send, request)
    if (!response.ok) throw new HTTPError(request, response, readErrorBody(text))
    if (isPage(text)) throw new ConnectionError()
    return (text ? parseAnswer(text, options) : undefined) as T
  }

  private build(method: string, path: string, options: RequestOptions): HttpRequest {
    const { prefix, headers, query, isAnonymous } = this.defaults
    const search = toSearch({ ...query, ...options.query })
    const address = prefix ? `${prefix.replace(/\/$/, '')}/${path.replace(/^\//, '')}` : path
    const request: HttpRequest = {
      method,
      url: search ? `${address}${address.includes('?') ? '&' : '?'}${search}` : address,
      headers: new Headers(headers),
      body: options.body,
      timeout: options.timeout ?? usualTimeout,
      isAnonymous
    }
    // One by one, since names count whatever their case.
    for (const [name, value] of Object.entries(options.headers ?? {})) request.headers.set(name, value)
    if (options.json !== undefined) {
      request.body = JSON.stringify(options.json)
      setMissing(request.headers, 'Content-Type', 'application/json')
    } else if (options.form) {
      request.body = toSearch(options.form)
      setMissing(request.headers, 'Content-Type', 'application/x-www-form-urlencoded')
    }
    setMissing(request.headers, 'Accept', 'application/json')
    return request
  }
}

function setMissing(headers: Headers, name: string, value: string) {
  if (!headers.has(name)) headers.set(name, value)
}

function toSearch(values: Record<string, QueryValue | readonly QueryValue[]>): string {
  const parts: string[] = []
  for (const [name, value] of Object.entries(values)) {
    for (const each of Array.isArray(value) ? value : [value]) {
      if (each !== undefined) parts.push(`${encodeURIComponent(name)}=${encodeURIComponent(String(each))}`)
    }
  }
  return parts.join('&')
}

function readErrorBody(text: string): unknown {
  try {
    return parseAnswer(text)
  } catch {
    // A page is what a firewall or a proxy says, not the service.
    return isPage(text) ? text : undefined
  }
}
