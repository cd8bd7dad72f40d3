import type { ProfileData, Rewards } from '@kvo/stores/Profile'
import type { Agent } from '../data/types'
import type { World } from '../data/World'
import { perWorld } from '../perWorld'
import { photosOf } from '../profiles/agentProfile'
import { refuse, service } from '../service'

/** Agents who have chosen the newest listing editor. */
const newestEditor = perWorld(() => new Set<number>())

export const agentApi = service()

agentApi.get('/v1/agent/:id', c => {
  const { world, agent } = c.var
  if (c.req.param('id') !== String(agent.id)) return refuse(c, 403, 'FORBIDDEN', 'This is another agent')
  return c.json(profileOf(world, agent))
})

agentApi.patch('/v3/agent/:id', async c => {
  const { world, agent } = c.var
  if (c.req.param('id') !== String(agent.id)) return refuse(c, 403, 'FORBIDDEN', 'This is another agent')
  const { isListingV3FlowOpted } = await c.req.json()
  if (typeof isListingV3FlowOpted !== 'boolean') return refuse(c, 400, 'INVALID_REQUEST', 'Nothing can be changed')
  if (isListingV3FlowOpted) newestEditor(world).add(agent.id)
  else newestEditor(world).delete(agent.id)
  return c.json({ id: agent.id, isListingV3FlowOpted })
})

agentApi.get('/v1/agent/:id/rewards', c => {
  const { id, credits } = c.var.agent
  const rewardPoint = credits.universalCredit * 10
  const code = rewardPoint > 15000 ? 'PLATINUM' : rewardPoint > 8000 ? 'GOLD' : 'SILVER'
  return c.json({ id: `SC${id}`, tier: { code }, rewardPoint } satisfies Rewards)
})

function profileOf(world: World, agent: Agent): ProfileData {
  const { account, package: subscription, otherBrandId } = agent
  const agency = world.agencies.get(agent.agencyId)
  // The codes of all three countries have two digits.
  const [countryCode, subscriberNumber] = [agent.phone.slice(0, 3), agent.phone.slice(3)]
  return {
    id: agent.id,
    photo: photosOf(world, agent).map(({ mediaUrl }) => mediaUrl),
    description: agent.about,
    website: '',
    jobTitle: agent.jobTitle,
    agency: agency && { id: agency.id, name: agency.name, ceaLicenseNo: agency.licence },
    isCorporateAccount: account.type === 'CORPORATE',
    isListingV3FlowOpted: newestEditor(world).has(agent.id),
    overlapAgent: otherBrandId ? [{ id: otherBrandId }] : [],
    webUser: {
      id: agent.id,
      subscriptionEnd: { date: subscription.ends },
      accountRule: {
        accountType: account.type,
        accountSubtype: account.subType,
        code: account.code,
        description: account.description,
        residential: Number(account.residential),
        commercial: Number(account.commercial)
      },
      person: {
        contactInformation: {
          street1: agency?.address,
          street2: '',
          city: '',
          postcode: '',
          region: { code: '', description: '' },
          fax: { subscriberNumber: '' },
          mobile: { countryCode, subscriberNumber },
          lineId: ''
        }
      }
    }
  }
}
