import type { AgentKycData } from '@service/agent-verifier/KycApi'
import { refuse, service } from '../service'

export const agentVerifier = service()

agentVerifier.get('/v1/agent/kyc', c => {
  const { world, agent } = c.var
  const accounts = [agent, world.agents.get(agent.otherBrandId)]
  const asked = accounts.find(account => String(account?.id) === c.req.query('dorvelleId'))
  if (!asked) return refuse(c, 404, 'NOT_FOUND', 'No record of this agent')
  const { fullName, licence, isVerified } = asked
  const data: AgentKycData = { fullName, ...(isVerified && { licenseNumber: licence.replace(/\s/g, '') }) }
  return c.json({ data })
})
