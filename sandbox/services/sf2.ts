import { agentFeatures } from '../data/tables/features'
import { perWorld } from '../perWorld'
import { openService, service } from '../service'
import { knownClient } from './authentication'

/** The features of a running sandbox, which tests may switch. */
export const featuresOf = perWorld(() => structuredClone(agentFeatures))

export const openSf2 = openService()

openSf2.post('/v1/users/resetpassword', knownClient, async c => {
  const { email } = await c.req.parseBody()
  const name = String(email).trim().toLowerCase()
  return c.json({ success: c.var.world.agents.find(agent => agent.email === name) !== undefined })
})

export const sf2 = service()

sf2.get('/v1/agent/:id/features', c => c.json(featuresOf(c.var.world)[c.var.agent.country]))
