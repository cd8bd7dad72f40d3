import { isOwnAccount } from '../auth/isOwnAccount'
import { perWorld } from '../perWorld'
import { refuse, service } from '../service'

/** Agents who say that the board's register is wrong about them. */
const appeals = perWorld(() => new Set<string>())

/** Malaysia's board of estate agents, and the record of who an agent is. */
export const licenceBoard = service()

licenceBoard.post('/v1/lpeph/agent/appeal', async c => {
  const { agentId, licenseNumber, licenseType } = await c.req.json()
  if (!isOwnAccount(c.var.agent, String(agentId))) return refuse(c, 403, 'FORBIDDEN', 'This is another agent')
  if (!licenseNumber || !licenseType) return refuse(c, 400, 'INVALID_REQUEST', 'Which licence is meant?')
  appeals(c.var.world).add(String(agentId))
  return c.json({ data: { status: 'pending' } })
})

licenceBoard.post('/v1/lpeph/agent/:licence', async c => {
  const plain = (licence: string) => licence.replace(/\s/g, '').toUpperCase()
  const licence = plain(c.req.param('licence'))
  const found = c.var.world.agents.find(
    agent => agent.country === 'my' && agent.brand === 'kvo' && plain(agent.licence) === licence
  )
  if (!found) return refuse(c, 404, 'NOT_FOUND', 'Nobody has this licence')
  const isSame = found.id === c.var.agent.id
  return c.json({
    data: {
      verificationStatus: isSame ? 'verified' : 'mismatch',
      expired: false,
      salesperson_name: found.fullName,
      salesperson_phone: found.phone
    }
  })
})

licenceBoard.patch('/v1/agent/kyc', async c => {
  const { agent } = c.var
  const { dorvelleId, licenseNumber } = await c.req.json()
  if (!isOwnAccount(agent, String(dorvelleId))) return refuse(c, 403, 'FORBIDDEN', 'This is another agent')
  if (!licenseNumber) return refuse(c, 400, 'INVALID_REQUEST', 'The licence is missing')
  Object.assign(agent, { licence: licenseNumber, isVerified: true })
  return c.json({ data: { success: true } })
})

licenceBoard.post('/v1/agent/kyc/initiate', async c => {
  const { dorvelleId } = await c.req.json()
  if (!isOwnAccount(c.var.agent, String(dorvelleId))) return refuse(c, 403, 'FORBIDDEN', 'This is another agent')
  return c.json({ data: { status: appeals(c.var.world).has(String(dorvelleId)) ? 'pending' : 'initiated' } })
})
