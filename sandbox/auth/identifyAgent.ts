import type { Context } from 'hono'
import { createMiddleware } from 'hono/factory'
import type { Market } from '../data/types'
import type { OpenEnv } from '../service'
import { cookiesOf } from './cookiesOf'

/** Determines the agent and the market of a request. */
export const identifyAgent = createMiddleware<OpenEnv>(async (c, next) => {
  const token = tokenOf(c)
  const claims = token && c.var.tokens.read(token)
  const agent =
    typeof claims === 'object' && claims.use !== 'refresh' ? c.var.world.agentByTrackingId(claims.umstid) : undefined
  if (agent) {
    // Agents stay signed in when the sandbox restarts, so their sample data may not have been created yet.
    c.var.world.prepareAgent(agent)
    c.set('agent', agent)
  }
  c.set('market', c.var.agent?.market ?? requestedMarket(c))
  await next()
})

function tokenOf(c: Context<OpenEnv>): string | undefined {
  const bearer = c.req.header('authorization')?.match(/^Bearer (.+)$/i)?.[1]
  // Requests for Sembrio's stream of new leads have no `Authorization` header. Their token is in the query.
  return bearer ?? cookiesOf(c).auth_at ?? c.req.query('jwt')
}

function requestedMarket(c: Context<OpenEnv>): Market {
  const brand = c.req.header('x-brand') ?? c.req.query('brand') ?? ''
  const region = c.req.header('x-region') ?? c.req.query('region') ?? c.req.query('country') ?? ''
  if (brand === 'sbo' || region === 'sbo') return 'sembrio'
  const start = region.toLowerCase()
  return start.startsWith('my') || start === 'malaysia' ? 'my' : start.startsWith('th') ? 'th' : 'sg'
}
