import type { MiddlewareHandler } from 'hono'
import { matchesPath } from './matchesPath'
import { reshape } from './open/reshape'
import type { OpenEnv } from './service'
import { removeSomeFields } from './sparse'

/**
 * What goes wrong with a request:
 * - "slow" takes three seconds longer, "slow:800" takes 800 ms longer.
 * - "late:800" does the work at once, but responds 800 ms later.
 * - "offline" drops the connection before any work is done.
 * - "lost" does the work, then drops the connection. With "lost:504", a gateway responds with that status instead.
 * - "behind" responds with a gateway's 504. The work is done five seconds later, or 800 ms later with "behind:800".
 * - "cut" breaks off in the middle of the response.
 * - "sparse" sets some fields of the response to null, and "sparse:2" sets others.
 * - "empty" and "null" do the work, but respond with {} or null.
 * - "503" or any other status responds with that error.
 * - "blocked" responds with the gateway's block page.
 *
 * "open" isn't an error. It simulates a back end whose responses differ from the sandbox's: fields without a guaranteed
 * format are missing or have another format. "open:2" is a second variant with other differences. "open" can be
 * combined with another fault, and clearing the faults doesn't remove it.
 */
export type FaultKind = string

export interface Fault {
  /** Path prefix, with "*" as a wildcard. Without a path, the fault applies to every request. */
  path?: string
  /** HTTP method, such as "PUT". Defaults to any. */
  method?: string
  /** Only applies the fault to requests whose body contains this text, such as the name of a mutation. */
  body?: string
  kind: FaultKind
  /** How many requests fail. Defaults to all of them, until the faults are cleared. */
  times?: number
}

const kindPattern =
  /^(slow(:\d+)?|offline|lost(:5\d\d)?|behind(:\d+)?|late:\d+|cut|sparse(:\d+)?|empty|null|open(:\d)?|blocked|[45]\d\d)$/

export const droppedHeader = 'x-sandbox-dropped'

const blockPage = `<!DOCTYPE html>
<html><head><title>Attention Required!</title></head>
<body><h1>Sorry, you have been blocked</h1><p>You are unable to access this service.</p></body></html>`

export class Faults {
  private planned: Fault[] = []

  /** Parses a list of faults, such as "slow" or "/sf2=503,/leads*=offline". */
  constructor(text = '') {
    for (const part of text.split(',').filter(Boolean)) {
      const [path, kind] = part.includes('=') ? part.split('=') : [undefined, part]
      this.plan({ path, kind: kind ?? '' })
    }
  }

  plan(fault: Fault) {
    if (!kindPattern.test(fault.kind))
      throw new Error(
        `"${fault.kind}" is not a kind of fault: slow, slow:800, offline, lost, lost:504, behind, late:800, cut, sparse, empty, null, open, blocked or a status`
      )
    this.planned.push({ ...fault })
  }

  clear() {
    this.planned = this.planned.filter(isOpen)
  }

  /**
   * Returns which alternative response format to simulate for a path, such as 2 for the fault "open:2". Undefined
   * without this fault.
   */
  openVariantAt(path: string): number | undefined {
    const fault = this.planned.findLast(fault => isOpen(fault) && matchesPath(fault.path, path))
    return fault && Number(fault.kind.split(':')[1] ?? 1)
  }

  get needBodies() {
    return this.planned.some(({ body }) => body)
  }

  /**
   * Returns the fault for this request, if any. Faults with a limited number of requests take precedence. Among the
   * others, the newest applies.
   */
  take(path: string, method?: string, text = ''): FaultKind | undefined {
    const matching = this.planned.filter(
      fault =>
        !isOpen(fault) &&
        matchesPath(fault.path, path) &&
        (fault.method ?? method) === method &&
        text.includes(fault.body ?? '')
    )
    const fault = matching.find(({ times }) => times) ?? matching.findLast(({ times }) => times === undefined)
    if (fault?.times) fault.times -= 1
    return fault?.kind
  }
}

const isOpen = ({ kind }: Fault) => kind.startsWith('open')

const dropped = () => new Response(null, { status: 503, headers: { [droppedHeader]: '1' } })

function failure(status: string): Response {
  const message = `The sandbox was asked to respond with status ${status}`
  return Response.json({ error: { name: 'SANDBOX_FAULT', message } }, { status: Number(status) })
}

function firstHalf(body: Uint8Array): ReadableStream<Uint8Array> {
  let hasSentPart = false
  return new ReadableStream({
    pull(controller) {
      if (hasSentPart) return controller.error(new Error('The sandbox was asked to cut off this response'))
      hasSentPart = true
      controller.enqueue(body.subarray(0, body.length / 2))
    }
  })
}

/** Applies the "open" fault to a service's responses: removes or reformats fields that have no guaranteed format. */
export function openMiddleware(faults: Faults): MiddlewareHandler<OpenEnv> {
  return async (c, next) => {
    const variant = faults.openVariantAt(c.req.path)
    c.set('openVariant', variant)
    // Another fault has already sent the response, so there is nothing to reformat.
    if (c.finalized) return next()
    await next()
    // Only reformat JSON, and only if another fault hasn't already sent the response.
    if (!variant || c.res.bodyUsed || !c.res.headers.get('content-type')?.includes('json')) return
    const reshaped = reshape(c.req.method, c.req.path, await c.res.json(), variant)
    c.res = new Response(JSON.stringify(reshaped), c.res)
  }
}

/**
 * Applies the fault from the header "x-sandbox-fault" or the query parameter "sandboxFault", or else the planned fault.
 */
export function faultMiddleware(faults: Faults): MiddlewareHandler<OpenEnv> {
  return async (c, next) => {
    const requestedKind = c.req.header('x-sandbox-fault') ?? c.req.query('sandboxFault')
    const body = faults.needBodies ? await c.req.raw.clone().text() : undefined
    const kind =
      requestedKind && kindPattern.test(requestedKind) ? requestedKind : faults.take(c.req.path, c.req.method, body)
    if (!kind) return next()
    if (kind.startsWith('slow')) {
      await new Promise(resolve => setTimeout(resolve, Number(kind.split(':')[1] ?? 3000)))
      return next()
    }
    if (kind === 'offline') return dropped()
    if (kind.startsWith('lost')) {
      await next()
      const status = kind.split(':')[1]
      c.res = status ? failure(status) : dropped()
      return
    }
    if (kind.startsWith('behind')) {
      // Read the body now, because it is no longer available after the response.
      await c.req.arrayBuffer()
      setTimeout(() => void next(), Number(kind.split(':')[1] ?? 5000)).unref()
      return failure('504')
    }
    if (kind === 'cut') {
      await next()
      c.res = new Response(firstHalf(new Uint8Array(await c.res.arrayBuffer())), c.res)
      return
    }
    if (kind.startsWith('sparse')) {
      await next()
      if (c.res.ok && c.res.headers.get('content-type')?.includes('json')) {
        const sparseBody = removeSomeFields(await c.res.json(), kind + c.req.path)
        c.res = new Response(JSON.stringify(sparseBody), c.res)
      }
      return
    }
    if (kind === 'empty' || kind === 'null') {
      await next()
      if (c.res.ok) c.res = Response.json(kind === 'empty' ? {} : null)
      return
    }
    if (kind.startsWith('late')) {
      await next()
      await new Promise(resolve => setTimeout(resolve, Number(kind.split(':')[1])))
      return
    }
    if (kind === 'blocked') return c.html(blockPage, 403, { 'cf-ray': '8f2a6c0d9e4b1a37-SIN' })
    return failure(kind)
  }
}
