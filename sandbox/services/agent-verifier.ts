import type { RegisteredAgent } from '@service/agent-verifier/CeaApi'
import type { AgentKycData } from '@service/agent-verifier/KycApi'
import { KycStatus } from '@service/agent-verifier/KycStatus'
import { errorResponse, service } from '../service'
import { identityChecks } from './identity-checks'

export const agentVerifier = service()

/** Verification status of Sembrio's sample agents, by kind of agent. Other kinds are verified or haven't started. */
const sampleStatuses: Record<string, KycStatus> = {
  codes: KycStatus.KycInProgress,
  corporate: KycStatus.VerificationInProgress,
  'corporate-developer': KycStatus.KycRejected
}

agentVerifier.get('/v1/agent/kyc', c => {
  const { world, agent } = c.var
  const accounts = [agent, world.agents.get(agent.otherBrandId)]
  const owner = accounts.find(account => String(account?.id) === c.req.query('dorvelleId'))
  if (!owner) return errorResponse(c, 404, 'NOT_FOUND', 'No record of this agent')
  const { fullName, licence, isVerified, username, brand } = owner
  const { statuses, remainingSlots } = identityChecks(world)
  const defaultStatus = isVerified ? KycStatus.Active : KycStatus.Pending
  const data: AgentKycData = {
    fullName,
    status: statuses.get(owner.id) ?? ((brand === 'sbo' && sampleStatuses[username.split('.')[0]!]) || defaultStatus),
    remainingSlots,
    ...(isVerified && { licenseNumber: licence.replace(/\s/g, '') })
  }
  return c.json({ data })
})

agentVerifier.get('/v1/cea/agent', c => {
  const { licenseId = '', dorvelleId } = c.req.query()
  if (!licenseId || !dorvelleId)
    return errorResponse(c, 400, 'MISSING_PARAMETER', 'The licence or the agent’s ID is missing')
  const found = c.var.world.agents.find(({ country, licence }) => country === 'sg' && licence === licenseId)
  if (!found) return errorResponse(c, 404, 'NOT_FOUND', 'No estate agent is registered under this number')
  const entry: RegisteredAgent = { registration_no: found.licence, salesperson_name: found.fullName }
  return c.json(entry)
})
