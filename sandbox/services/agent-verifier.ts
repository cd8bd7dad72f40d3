import type { AgentKycData } from '@service/agent-verifier/KycApi'
import { perWorld } from '../perWorld'
import { refuse, service } from '../service'

/** What has been checked about each agent. */
export const kycRecords = perWorld(
  world =>
    new Map<number, AgentKycData>(
      [...world.agents].map(({ id, fullName, licence, isVerified }) => [
        id,
        { fullName, ...(isVerified && { licenseNumber: licence.replace(/\s/g, '') }) }
      ])
    )
)

export const agentVerifier = service()

agentVerifier.get('/v1/agent/kyc', c => {
  const { world, agent } = c.var
  const asked = [agent.id, agent.otherBrandId].find(id => String(id) === c.req.query('dorvelleId'))
  const data = asked && kycRecords(world).get(asked)
  return data ? c.json({ data }) : refuse(c, 404, 'NOT_FOUND', 'No record of this agent')
})
