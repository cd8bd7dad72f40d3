import type { KycInitiation } from '@kvo/stores/verification/AgentVerification'
import { KycStatus } from '@service/agent-verifier/KycStatus'
import { isOwnAccount } from '../auth/isOwnAccount'
import { createPerWorld } from '../createPerWorld'
import type { Agent } from '../data/types'
import { createPublicService, errorResponse, service } from '../service'
import { page } from './web-pages'

/** Verification statuses that have changed since the start, by agent ID, and how many more agents can be verified. */
export const identityChecks = createPerWorld(() => ({
  statuses: new Map<number, KycStatus>(),
  remainingSlots: 240,
  /** Agents by the key in the URL of their identity check. */
  pages: new Map<string, Agent>()
}))

export const identityCheck = service()

identityCheck.post('/v1/agent/kyc/initiate', async c => {
  const { world, agent } = c.var
  const { dorvelleId } = await c.req.json()
  if (!isOwnAccount(agent, String(dorvelleId))) return errorResponse(c, 403, 'FORBIDDEN', 'This is another agent')
  const { statuses, remainingSlots, pages } = identityChecks(world)
  const isNew = (statuses.get(agent.id) ?? KycStatus.Pending) === KycStatus.Pending
  if (isNew && remainingSlots === 0)
    return errorResponse(c, 409, 'NO_PLACES_LEFT', 'Nobody else can be verified for now')
  if (isNew) statuses.set(agent.id, KycStatus.KycInProgress)
  const key = crypto.randomUUID()
  pages.set(key, agent)
  return c.json({ data: { url: `${world.address}/agent-verifier/identity-check/${key}` } satisfies KycInitiation })
})

/** Page for the phone's browser, in which the agent isn't signed in. A key in the URL identifies the agent. */
export const identityCheckPage = createPublicService()

const outcomes: Record<string, KycStatus> = {
  passed: KycStatus.VerificationInProgress,
  failed: KycStatus.KycRejected
}

identityCheckPage.get('/identity-check/:key', c => {
  const agent = identityChecks(c.var.world).pages.get(c.req.param('key'))
  if (!agent) return c.html(page('This check is over'), 404)
  const buttons = `<form method="post">
    <button name="outcome" value="passed">That’s me</button>
    <button name="outcome" value="failed">Show a blurred ID</button>
  </form>`
  return c.html(page(`Are you ${agent.fullName}?`, buttons))
})

identityCheckPage.post('/identity-check/:key', async c => {
  const { statuses, pages } = identityChecks(c.var.world)
  const key = c.req.param('key')
  const agent = pages.get(key)
  const status = outcomes[String((await c.req.parseBody()).outcome)]
  if (!agent || !status) return c.html(page('This check is over'), 404)
  statuses.set(agent.id, status)
  pages.delete(key)
  return c.html(page(status === KycStatus.KycRejected ? 'We couldn’t read your ID' : 'Thank you. Go back to the app'))
})
