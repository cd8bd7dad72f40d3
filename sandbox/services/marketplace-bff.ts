import type { SellerPitchRecord } from '@core/agent-profile/AgentProfile'
import type { Review } from '@service/marketplace-bff/AgentFeedbackApi'
import type { AgentProfileChanges, ChangedAgentProfile, PhotoChange } from '@service/marketplace-bff/AgentProfileApi'
import type { ListingCluster, ListingDetails } from '@service/marketplace-bff/ListingsApi'
import type { Context } from 'hono'
import { agentMedia } from '../data/agentMedia'
import type { Listing } from '../data/types'
import { coverTemplates } from '../listings/media'
import { estateByCode } from '../listings/references'
import { formatAddress, formatPrice } from '../listings/texts'
import { agentProfile, estatesOf, itemsById, photosOf } from '../profiles/agentProfile'
import { groupOfDistrict, isGroup, languages, nameIn, skills, specializations } from '../profiles/catalogue'
import { listingCard, urlsOf } from '../profiles/listingCard'
import { profileOf } from '../profiles/profiles'
import { type CustomerReview, reviews } from '../profiles/reviews'
import { errorResponse, type SignedInEnv, service } from '../service'

export const marketplaceBff = service()

type Request = Context<SignedInEnv>

const currentProfile = ({ var: { world, agent, clock } }: Request) => profileOf(world, agent, clock.date())
const maxPosts = 10
/** Maximum lengths of texts, in characters. */
const maxLengths = { description: 8000, pitch: 90 }

marketplaceBff.on('GET', ['/bff/agent-profile', '/bff/agent/agent-profile'], c => {
  const profile = agentProfile(c.var.world, c.var.agent, currentProfile(c), c.req.query('locale'))
  // Advertise the profile's section for sellers until the agent has enabled it.
  return c.json({ data: { ...profile, shouldShowSellerProfileSection: !profile.sellerPitch?.isSellerProfileEnabled } })
})
marketplaceBff.get('/bff/agent/specializations', c => {
  const inLanguage = (text: string) => nameIn(c.req.query('locale'), text)
  return c.json({ data: specializations.map(each => ({ ...each, description: inLanguage(each.description) })) })
})
marketplaceBff.get('/bff/agent/skills', c => c.json({ data: skills }))
marketplaceBff.get('/bff/languages', c =>
  c.json({ data: languages.map(each => ({ ...each, name: nameIn(c.req.query('locale'), each.name) })) })
)

marketplaceBff.put('/bff/agent/agent-profile/specializations/update', async c => {
  currentProfile(c).specializationIds = (await c.req.json()).specializationIds
  return c.json({ isSuccess: true })
})
marketplaceBff.put('/bff/agent/agent-profile/skills/update', async c => {
  currentProfile(c).skillIds = (await c.req.json()).skillIds
  return c.json({ isSuccess: true })
})

marketplaceBff.patch('/bff/agent-profile/update', async c => {
  const { agent } = c.var
  const profile = currentProfile(c)
  const { languageIds, ...changes }: AgentProfileChanges = await c.req.json()
  if ((changes.aboutYou?.length ?? 0) > maxLengths.description) return tooLong(c, 'description', maxLengths.description)
  agent.about = changes.aboutYou ?? agent.about
  agent.jobTitle = changes.jobTitle ?? agent.jobTitle
  profile.social = { ...profile.social, ...changes.socialProfiles }
  if (changes.frameColor !== undefined) profile.frameColor = changes.frameColor
  if (changes.frameText !== undefined) profile.frameText = changes.frameText
  if (languageIds) profile.languageIds = languageIds
  const spoken = languageIds && { languages: itemsById(languages, languageIds) }
  return c.json({ data: { data: { agentId: agent.id, ...changes, ...spoken } satisfies ChangedAgentProfile } })
})

marketplaceBff.put('/bff/agent-profile/update-photo', async c => {
  const { world, agent } = c.var
  const { mediaId, frameColor, frameText }: PhotoChange = await c.req.json()
  const media = agentMedia(world)
  const photos = media.where(({ agentId, mediaClass }) => agentId === agent.id && mediaClass === 'APPHO')
  if (mediaId !== null && !photos.some(({ id }) => id === mediaId)) return notFound(c, 'photo')
  for (const { id } of photos) if (id !== mediaId) media.remove(id)
  const profile = currentProfile(c)
  if (frameColor !== undefined) profile.frameColor = frameColor
  if (frameText !== undefined) profile.frameText = frameText
  return c.json({ isSuccess: true, data: { profileImage: photosOf(world, agent) } })
})

marketplaceBff.put('/bff/agent/agent-profile/operated-areas', async c => {
  const { regions }: { regions: string[] } = await c.req.json()
  if (!regions.every(isGroup)) return unknownArea(c, 'region')
  currentProfile(c).regions = regions
  return c.json({ isSuccess: true })
})
marketplaceBff.put('/bff/agent/agent-profile/hdb-estates', async c => {
  const profile = currentProfile(c)
  const { hdbEstatesCodes }: { hdbEstatesCodes: string[] } = await c.req.json()
  if (!hdbEstatesCodes.every(code => estateByCode(c.var.world, code))) return unknownArea(c, 'estate')
  profile.hdbEstates = hdbEstatesCodes
  return c.json({ data: { agentId: c.var.agent.id, hdbEstates: estatesOf(c.var.world, profile) } })
})

marketplaceBff.patch('/bff/agent/agent-profile/sell-with-me', async c => {
  const pitch: Partial<SellerPitchRecord> = await c.req.json()
  if ((pitch.sellerProfileText?.length ?? 0) > maxLengths.pitch) return tooLong(c, 'pitch', maxLengths.pitch)
  Object.assign(currentProfile(c).pitch, pitch)
  return c.json({ isSuccess: true })
})

marketplaceBff.get('/bff/listings/:id', c => {
  const { world } = c.var
  const listing = world.listings.get(c.req.param('id'))
  if (!listing) return notFound(c, 'listing')
  const { bedrooms, bathrooms } = listing
  return c.json({
    id: listing.id,
    title: listing.title,
    price: { formatted: formatPrice(listing) },
    media: { cover: coverTemplates(world, listing) },
    unitDetails: { configuration: { bedrooms: { value: bedrooms }, bathrooms: { value: bathrooms } } },
    project: { metaByType: { verified: { property: { subType: { text: typeOf(c, listing)?.typeName.en ?? '' } } } } },
    location: { address: { formatted: formatAddress(world, listing) } },
    urls: urlsOf(world, listing)
  } satisfies ListingDetails)
})

marketplaceBff.get('/bff/agent-profile/active-listings', c => {
  const listings = activeListings(c).sort((a, b) => (b.lastPosted ?? '').localeCompare(a.lastPosted ?? ''))
  const cards = (type: Listing['type']) =>
    listings
      .filter(listing => listing.type === type)
      .map(listing => listingCard(c.var.world, listing, c.req.query('locale')))
  return c.json({ data: { salelistings: cards('SALE'), rentlistings: cards('RENT') } })
})

marketplaceBff.get('/bff/agent-profile/active-listing-clusters', c => {
  return c.json({ data: clustersOf(activeListings(c), Number(c.req.query('zoom') ?? 10)) })
})

marketplaceBff.put('/bff/agent-profile/highlighted-listings/update', async c => {
  const listingIds: string[] = await c.req.json()
  const isOwn = (id: string) => c.var.world.listings.get(id)?.agentId === c.var.agent.id
  if (!listingIds.every(isOwn)) return notFound(c, 'listing')
  currentProfile(c).highlightedListings = listingIds
  return c.json({ isSuccess: true })
})

marketplaceBff.get('/bff/agent-feedback/reviews', c => {
  const { size, offset, minOverallRating } = c.req.query()
  const first = Number(offset ?? 0)
  const found = reviews(c.var.world)
    .where(({ agentId, status }) => agentId === c.var.agent.id && status === 'APPROVED')
    .filter(({ rating }) => rating >= Number(minOverallRating ?? 0))
    .sort((a, b) => b.received.localeCompare(a.received))
  return c.json({
    data: { reviews: found.slice(first, first + Number(size ?? 20)).map(toReview), total: found.length }
  })
})

marketplaceBff.patch('/bff/agent-feedback/reviews/:id/featured', async c => {
  const own = reviews(c.var.world).where(({ agentId }) => agentId === c.var.agent.id)
  const review = own.find(({ id }) => id === c.req.param('id'))
  if (!review) return notFound(c, 'review')
  const { isFeatured } = await c.req.json()
  for (const each of own) each.isFeatured = isFeatured && each === review
  return c.json({ isSuccess: true, data: toReview(review) })
})

marketplaceBff.post('/bff/agent/agent-profile/posts', async c => {
  const profile = currentProfile(c)
  if (profile.posts.length >= maxPosts)
    return errorResponse(c, 422, 'POST_LIMIT', `A profile has at most ${maxPosts} posts`)
  const post = { featuredMedia: [], ...(await c.req.json()), id: ++profile.lastId }
  profile.posts = [post, ...profile.posts]
  return c.json({ isSuccess: true, data: { ...post, agentId: c.var.agent.id } })
})
marketplaceBff.patch('/bff/agent/agent-profile/posts/:id', async c => {
  const post = currentProfile(c).posts.find(({ id }) => String(id) === c.req.param('id'))
  if (!post) return notFound(c, 'post')
  Object.assign(post, await c.req.json(), { id: post.id })
  return c.json({ isSuccess: true, data: { ...post, agentId: c.var.agent.id } })
})
marketplaceBff.delete('/bff/agent/agent-profile/posts/:id/delete', c => {
  const profile = currentProfile(c)
  const rest = profile.posts.filter(({ id }) => String(id) !== c.req.param('id'))
  if (rest.length === profile.posts.length) return notFound(c, 'post')
  profile.posts = rest
  return c.json({ isSuccess: true })
})

marketplaceBff.post('/bff/agent/agent-profile/events', async c => {
  const profile = currentProfile(c)
  const { agentId, ...draft } = await c.req.json()
  if (!draft.eventName?.trim()) return errorResponse(c, 422, 'NO_NAME', 'An event has a name')
  const moment = (day: string, time: string) => `${day.split('-').reverse().join('-')} ${time}`
  if (moment(draft.endDate, draft.endTime) <= moment(draft.startDate, draft.startTime)) {
    return errorResponse(c, 422, 'END_BEFORE_START', 'An event ends after its start')
  }
  const event = { ...draft, id: ++profile.lastId }
  profile.events = [...profile.events, event]
  return c.json({ isSuccess: true, data: event })
})
marketplaceBff.delete('/bff/agent/agent-profile/events/delete', c => {
  const profile = currentProfile(c)
  const rest = profile.events.filter(({ id }) => String(id) !== c.req.query('eventId'))
  if (rest.length === profile.events.length) return notFound(c, 'event')
  profile.events = rest
  return c.json({ isSuccess: true })
})

const tooLong = (c: Request, what: string, most: number) =>
  errorResponse(c, 422, 'TEXT_TOO_LONG', `The ${what} can have at most ${most} characters`)

const unknownArea = (c: Request, what: string) => errorResponse(c, 422, 'UNKNOWN_AREA', `There is no such ${what}`)

const notFound = (c: Request, what: string) => errorResponse(c, 404, 'NOT_FOUND', `The agent has no such ${what}`)

const typeOf = ({ var: { world } }: Request, { projectId }: Listing) => world.projects.get(projectId)

const toReview = ({ id, title, text, rating, received, isFeatured }: CustomerReview): Review => ({
  id,
  title,
  reviewText: text,
  overallRating: rating,
  createdAt: received,
  isFeatured
})

/** Returns the agent's active listings of one type, in the map's visible area and the requested group of districts. */
function activeListings(c: Request): Listing[] {
  const { world, agent } = c.var
  const { listingType = 'sale', isCommercial, sw, ne, regionCode } = c.req.query()
  const [south = -90, west = -180] = sw?.split(',').map(Number) ?? []
  const [north = 90, east = 180] = ne?.split(',').map(Number) ?? []
  return world.listingsOf(agent.id).filter(listing => {
    const { status, type, latitude, longitude, placeId } = listing
    const isInWindow = latitude >= south && latitude <= north && longitude >= west && longitude <= east
    const isInSector = !isCommercial || (typeOf(c, listing)?.group === 'C') === (isCommercial === 'true')
    const district = world.placeOfLevel(placeId, 'district')?.id ?? ''
    const isOfType = type === listingType.toUpperCase()
    return (
      status === 'ACT' &&
      isOfType &&
      isInWindow &&
      isInSector &&
      (!regionCode || groupOfDistrict(district) === regionCode)
    )
  })
}

/** Clusters listings whose map pins would be too close together to tap. */
function clustersOf(listings: Listing[], zoom: number): ListingCluster[] {
  const step = 60 / 2 ** zoom
  const cells = new Map<string, Listing[]>()
  for (const listing of listings) {
    const cell = `${Math.floor(listing.latitude / step)},${Math.floor(listing.longitude / step)}`
    cells.set(cell, [...(cells.get(cell) ?? []), listing])
  }
  return [...cells.values()].map(cell => ({
    latitude: cell.reduce((sum, { latitude }) => sum + latitude, 0) / cell.length,
    longitude: cell.reduce((sum, { longitude }) => sum + longitude, 0) / cell.length,
    numberOfListings: cell.length,
    ...(cell.length === 1 && { listingId: String(cell[0]!.id) })
  }))
}
