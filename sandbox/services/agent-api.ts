import type { ProfileUpdate } from '@kvo/features/account/profile/profileUpdate'
import type { ContactInformation, ProfileData, Rewards } from '@kvo/stores/Profile'
import { createPerWorld } from '../createPerWorld'
import type { Agent } from '../data/types'
import type { World } from '../data/World'
import { photosOf } from '../profiles/agentProfile'
import { errorResponse, service } from '../service'

interface Details extends Required<Pick<ContactInformation, 'street1' | 'street2' | 'city' | 'postcode'>> {
  regionCode: string
  faxno: string
  website: string
  isNewsletterSubscriber: boolean
}

/** Agents who have chosen the newest listing editor. */
const newestEditor = createPerWorld(() => new Set<number>())
/** Agents' details that no other service uses. */
const details = createPerWorld(() => new Map<number, Details>())
const maxDescriptionLength = 8000

export const agentApi = service()

agentApi.get('/v1/agent/:id', c => {
  const { world, agent } = c.var
  if (c.req.param('id') !== String(agent.id)) return errorResponse(c, 403, 'FORBIDDEN', 'This is another agent')
  return c.json(profileOf(world, agent))
})

agentApi.put('/v1/agent/:id', async c => {
  const { world, agent } = c.var
  if (c.req.param('id') !== String(agent.id)) return errorResponse(c, 403, 'FORBIDDEN', 'This is another agent')
  const { description, jobtitle, agencyId, mobile, lineId, regionCode, ...others }: ProfileUpdate = await c.req.json()
  const invalid = (what: string) => errorResponse(c, 422, 'INVALID_PROFILE', what)
  const agency = world.agencies.get(agencyId ?? agent.agencyId)
  if (agency?.country !== agent.country) return invalid('There is no such agency')
  if (regionCode && world.places.get(regionCode)?.country !== agent.country) return invalid('There is no such region')
  if ((description?.length ?? 0) > maxDescriptionLength) return invalid('The description is too long')
  const { countryCode = '', number = '' } = mobile
  const isOwn = countryCode + number === agent.phone && (lineId ?? '') === lineIdOf(agent)
  if (!isOwn) return invalid('Only customer care can change personal information')

  agent.about = description ?? agent.about
  agent.jobTitle = jobtitle ?? agent.jobTitle
  agent.agencyId = agency.id
  const { street1, street2, city, postcode, faxno, website } = others
  const sent = { street1, street2, city, postcode, faxno, website, regionCode }
  const changes = Object.entries(sent).filter(([, value]) => value !== undefined)
  Object.assign(detailsOf(world, agent), Object.fromEntries(changes))
  return c.json({ id: agent.id })
})

agentApi.patch('/v3/agent/:userId', async c => {
  const { world, agent } = c.var
  const { isListingV3FlowOpted, isNewsletterSubscriber, audit } = await c.req.json()
  if ([c.req.param('userId'), String(audit?.userId)].some(id => id !== String(agent.userId))) {
    return errorResponse(c, 403, 'FORBIDDEN', 'This is another user')
  }
  if (typeof isNewsletterSubscriber === 'boolean') {
    detailsOf(world, agent).isNewsletterSubscriber = isNewsletterSubscriber
    return c.json({ id: agent.id, isNewsletterSubscriber })
  }
  if (typeof isListingV3FlowOpted !== 'boolean')
    return errorResponse(c, 400, 'INVALID_REQUEST', 'Nothing can be changed')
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

const lineIdOf = ({ country, username }: Agent): string => (country === 'th' ? username.split('@')[0]! : '')

function detailsOf(world: World, agent: Agent): Details {
  const known = details(world)
  const first = () => ({
    street1: world.agencies.get(agent.agencyId)?.address ?? '',
    street2: '',
    city: '',
    postcode: '',
    regionCode: '',
    faxno: '',
    website: '',
    isNewsletterSubscriber: true
  })
  const found = known.get(agent.id) ?? first()
  known.set(agent.id, found)
  return found
}

function profileOf(world: World, agent: Agent): ProfileData {
  const { account, package: subscription, otherBrandId } = agent
  const agency = world.agencies.get(agent.agencyId)
  const { website, isNewsletterSubscriber, regionCode, faxno, ...address } = detailsOf(world, agent)
  // The country codes of all three countries have two digits.
  const [countryCode, subscriberNumber] = [agent.phone.slice(0, 3), agent.phone.slice(3)]
  return {
    id: agent.id,
    photo: photosOf(world, agent).map(({ mediaUrl }) => mediaUrl),
    description: agent.about,
    website,
    jobTitle: agent.jobTitle,
    agency: agency && { id: agency.id, name: agency.name, ceaLicenseNo: agency.licence },
    isCorporateAccount: account.type === 'CORPORATE',
    isListingV3FlowOpted: newestEditor(world).has(agent.id),
    isNewsletterSubscriber,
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
          ...address,
          region: { code: regionCode, description: world.places.get(regionCode)?.name.en ?? '' },
          fax: { subscriberNumber: faxno },
          mobile: { countryCode, subscriberNumber },
          lineId: lineIdOf(agent)
        }
      }
    }
  }
}
