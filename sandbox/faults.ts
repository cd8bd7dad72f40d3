import type { MiddlewareHandler } from 'hono'
import { isMeant } from './isMeant'
import { reshape } from './open/reshape'
import type { OpenEnv } from './service'
import { thinOut } from './sparse'

/**
 * What can go wrong with a request: "slow" (three seconds, or "slow:800" in milliseconds), "late:800" (the same, but the
 * work is done at once), "offline" (the connection drops before anything is done), "lost" (the work is done, then the
 * connection drops; with "lost:504" a gateway answers that), "behind" (a gateway answers 504, and the work is done five
 * seconds later, or after "behind:800" milliseconds), "cut" (the connection breaks off in the middle of the answer),
 * "sparse" (some members of the answer are null, others with "sparse:2"), "empty" (the work is done, and the answer is a
 * record of nothing), "null" (the same, but not even that), a status such as "503", or "blocked" (the gateway's block page).
 *
 * "open" is how services are made, and no fault that passes: all that was never promised of their answers is missing
 * or has another form ("open:2": a second one). It goes on beside the others, also once those are cleared.
 */
export type FaultKind = string

export interface Fault {
  /** A path or the beginning of one; "*" stands for any text. Without it, every request is meant. */
  path?: string
  /** Such as "PUT"; without it, any. */
  method?: string
  /** What stands in its body, such as the name of a mutation. */
  body?: string
  kind: FaultKind
  /** How often it happens; without it, until the faults are cleared. */
  times?: number
}

const valid =
  /^(slow(:\d+)?|offline|lost(:5\d\d)?|behind(:\d+)?|late:\d+|cut|sparse(:\d+)?|empty|null|open(:\d)?|blocked|[45]\d\d)$/

export const droppedHeader = 'x-sandbox-dropped'

const blockPage = `<!DOCTYPE html>
<html><head><title>Attention Required!</title></head>
<body><h1>Sorry, you have been blocked</h1><p>You are unable to access this service.</p></body></html>`

export class Faults {
  private planned: Fault[] = []

  /** Plans from a text such as "slow" or "/sf2=503,/leads*=offline". */
  constructor(text = '') {
    for (const part of text.split(',').filter(Boolean)) {
      const [path, kind] = part.includes('=') ? part.split('=') : [undefined, part]
      this.plan({ path, kind: kind ?? '' })
    }
  }

  plan(fault: Fault) {
    if (!valid.test(fault.kind))
      throw new Error(
        `"${fault.kind}" is no fault: slow, slow:800, offline, lost, lost:504, behind, late:800, cut, sparse, empty, null, open, blocked or a status`
      )
    this.planned.push({ ...fault })
  }

  clear() {
    this.planned = this.planned.filter(isOpen)
  }

  /** Which other form the answers below this path have, if any. */
  formAt(path: string): number | undefined {
    const fault = this.planned.findLast(fault => isOpen(fault) && isMeant(fault.path, path))
    return fault && Number(fault.kind.split(':')[1] ?? 1)
  }

  get needBodies() {
    return this.planned.some(({ body }) => body)
  }

  /** The fault that hits this request now, if any: first those that are counted, then the last that stays. */
  take(path: string, method?: string, text = ''): FaultKind | undefined {
    const meant = this.planned.filter(
      fault =>
        !isOpen(fault) &&
        isMeant(fault.path, path) &&
        (fault.method ?? method) === method &&
        text.includes(fault.body ?? '')
    )
    const fault = meant.find(({ times }) => times) ?? meant.findLast(({ times }) => times === undefined)
    if (fault?.times) fault.times -= 1
    return fault?.kind
  }
}

const isOpen = ({ kind }: Fault) => kind.startsWith('open')

const dropped = () => new Response(null, { status: 503, headers: { [droppedHeader]: '1' } })

function failure(status: string): Response {
  const message = `The sandbox was asked to answer with status ${status}`
  return Response.json({ error: { name: 'SANDBOX_FAULT', message } }, { status: Number(status) })
}

function firstHalf(answer: Uint8Array): ReadableStream<Uint8Array> {
  let isSent = false
  return new ReadableStream({
    pull(controller) {
      if (isSent) return controller.error(new Error('The sandbox was asked to break off'))
      isSent = true
      controller.enqueue(answer.subarray(0, answer.length / 2))
    }
  })
}

/** Answers as a service that gives what was promised, and all else in another form. */
export function openMiddleware(faults: Faults): MiddlewareHandler<OpenEnv> {
  return async (c, next) => {
    const form = faults.formAt(c.req.path)
    c.set('openForm', form)
    // A gateway has answered already.
    if (c.finalized) return next()
    await next()
    // Where the work was done too late, the gateway's answer has already gone out.
    if (!form || c.res.bodyUsed || !c.res.headers.get('content-type')?.includes('json')) return
    const answer = reshape(c.req.method, c.req.path, await c.res.json(), form)
    c.res = new Response(JSON.stringify(answer), c.res)
  }
}

/** Lets a request fail as planned, or as its header "x-sandbox-fault" or query "sandboxFault" asks. */
export function faultMiddleware(faults: Faults): MiddlewareHandler<OpenEnv> {
  return async (c, next) => {
    const asked = c.req.header('x-sandbox-fault') ?? c.req.query('sandboxFault')
    const body = faults.needBodies ? await c.req.raw.clone().text() : undefined
    const kind = asked && valid.test(asked) ? asked : faults.take(c.req.path, c.req.method, body)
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
      // Later, the request's body could not be read any more.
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
        const answer = thinOut(await c.res.json(), kind + c.req.path)
        c.res = new Response(JSON.stringify(answer), c.res)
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
