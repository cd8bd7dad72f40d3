import type { HttpBindings } from '@hono/node-server'
import { type Context, Hono } from 'hono'
import type { SignInAttempts } from './auth/SignInAttempts'
import type { Tokens } from './auth/Tokens'
import type { Clock } from './Clock'
import type { Agent, Market } from './data/types'
import type { World } from './data/World'

interface SharedVariables {
  world: World
  clock: Clock
  tokens: Tokens
  signInAttempts: SignInAttempts
  /** Market of the signed-in agent. Without a sign-in, the market that the request names. */
  market: Market
  /** Which alternative response format to simulate, such as 2 for the fault "open:2". Undefined without this fault. */
  openVariant?: number
}

export interface OpenEnv {
  Bindings: Partial<HttpBindings>
  Variables: SharedVariables & { agent?: Agent }
}

export interface SignedInEnv {
  Bindings: Partial<HttpBindings>
  Variables: SharedVariables & { agent: Agent }
}

/** Creates routes that only signed-in agents can use. The agent is in `c.var.agent`. */
export function service(): Hono<SignedInEnv> {
  const routes = new Hono<SignedInEnv>()
  routes.use(async (c, next) => {
    if (!c.var.agent) return errorResponse(c, 401, 'UNAUTHORIZED', 'The access token is missing, unknown or expired')
    await next()
  })
  return routes
}

/** Creates routes that need no sign-in. */
export const createPublicService = () => new Hono<OpenEnv>()

/** Returns an error in the services' format. */
export function errorResponse(
  c: Context,
  status: 400 | 401 | 403 | 404 | 409 | 422 | 429 | 500,
  name: string,
  message: string,
  more = {}
) {
  return c.json({ error: { name, message, ...more } }, status)
}

export const listingNotFound = (c: Context) =>
  errorResponse(c, 404, 'LISTING_NOT_FOUND', 'The agent has no such listing')
export const mediumNotFound = (c: Context) =>
  errorResponse(c, 404, 'MEDIA_NOT_FOUND', 'The agent has no such media item')
