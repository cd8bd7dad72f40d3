import { KycStatus } from '@service/agent-verifier/KycStatus'
import { isOwnAccount } from '../auth/isOwnAccount'
import type { World } from '../data/World'
import { errorResponse, service } from '../service'
import { identityChecks } from './identity-checks'

interface Entry {
  licence: string
  holder: string
  /** Formatted mobile number and office number, such as "012-345 6789, 03-2000 1000". */
  phone: string
  expired: boolean
}

const plain = (licence: string) => licence.replace(/\s/g, '').toUpperCase()
const digitsOf = (phone: string) => phone.replace(/\D/g, '')

const formatPhone = (phone: string) =>
  phone.replace(/^\+60(\d\d)(\d+)(\d{4})$/, (_, prefix, middle, end) => `0${prefix}-${middle} ${end}, 03-2000 1000`)

/** Additional licences in the public register, all in the name of the sample agent "new". */
const otherLicences = [
  { licence: 'PEA 1504', expired: false },
  { licence: 'E 2077', expired: false },
  { licence: 'REN 30215', expired: true },
  { licence: 'REN 30216', expired: false, phone: '' }
]

function register(world: World): Entry[] {
  const agents = world.agents.where(({ country, brand }) => country === 'my' && brand === 'kvo')
  const newcomer = agents.find(({ username }) => username === 'new.my@example.com')
  const entries = agents.map(({ licence, fullName, phone }) => ({
    licence,
    holder: fullName,
    phone: formatPhone(phone),
    expired: false
  }))
  const more = newcomer
    ? otherLicences.map(entry => ({ holder: newcomer.fullName, phone: formatPhone(newcomer.phone), ...entry }))
    : []
  return [...entries, ...more]
}

const entryOf = (world: World, licence: string) =>
  register(world).find(entry => plain(entry.licence) === plain(licence))

/** Service for Malaysia's public register of estate agents, and for verifying agents against it. */
export const licenceBoard = service()

licenceBoard.post('/v1/lpeph/agent/appeal', async c => {
  const { agentId, licenseNumber, licenseType } = await c.req.json()
  if (!isOwnAccount(c.var.agent, String(agentId))) return errorResponse(c, 403, 'FORBIDDEN', 'This is another agent')
  if (!licenseNumber || !licenseType)
    return errorResponse(c, 400, 'INVALID_REQUEST', 'The licence or its type is missing')
  return c.json({ data: { status: 'pending' } })
})

licenceBoard.post('/v1/lpeph/agent/:licence', async c => {
  const found = entryOf(c.var.world, c.req.param('licence'))
  if (!found) return errorResponse(c, 404, 'NOT_FOUND', 'Nobody has this licence')
  return c.json({
    data: {
      verificationStatus: found.holder === c.var.agent.fullName ? 'verified' : 'mismatch',
      expired: found.expired,
      salesperson_name: found.holder,
      salesperson_phone: found.phone
    }
  })
})

licenceBoard.patch('/v1/agent/kyc', async c => {
  const { agent, world, signInAttempts } = c.var
  const { dorvelleId, licenseNumber } = await c.req.json()
  if (!isOwnAccount(agent, String(dorvelleId))) return errorResponse(c, 403, 'FORBIDDEN', 'This is another agent')
  // Only licences of the type "REN" can be verified with a code, and the app sends them without these letters.
  const found = entryOf(world, `REN${licenseNumber}`)
  if (!found || found.expired || found.holder !== agent.fullName)
    return errorResponse(c, 409, 'NOT_PROVABLE', 'The agent holds no such licence')
  const [mobile = ''] = found.phone.split(',')
  if (!signInAttempts.isNumberVerified(`60${digitsOf(mobile).slice(1)}`))
    return errorResponse(c, 409, 'NOT_PROVEN', 'The phone number of this licence hasn’t been verified')
  Object.assign(agent, { licence: found.licence, isVerified: true })
  identityChecks(world).statuses.set(agent.id, KycStatus.Active)
  return c.json({ data: { success: true } })
})
