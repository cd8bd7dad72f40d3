import type { WithNulls } from '@core/network/parseResponse'
import type { AgentMedia, LinkedMediaResponse, ProductEligibility, UserData } from '@service/bff/BffApi'
import type { ManagedListing } from '@service/bff/ManagedListing'
import type { UnifiedListing } from '@service/bff/UnifiedListing'
import type { Context } from 'hono'
import { runningCampaign } from '../campaigns/campaigns'
import { agentMedia } from '../data/agentMedia'
import { chargesOf } from '../listings/charges'
import { expandTiktok, playerOf } from '../listings/linkedMedia'
import { managedListing } from '../listings/managedListing'
import { findMedia, makeCover, rotations } from '../listings/media'
import { ownListing } from '../listings/posting'
import { unifiedListing } from '../listings/unifiedListing'
import { errorResponse, listingNotFound, mediumNotFound, type SignedInEnv, service } from '../service'
import { storeFile } from '../uploads/files'

type Request = Context<SignedInEnv>

export const bff = service()

bff.get('/users/me', c => {
  const { id, umstId, username, email, firstName, lastName, fullName, phone, roles } = c.var.agent
  const user = { agentId: id, umstid: umstId, username, email, firstName, lastName, fullName, mobile: phone, roles }
  return c.json(user satisfies UserData)
})

bff.get('/v1/message/count', c => {
  const leads = c.var.world.leadsOf(c.var.agent.id)
  return c.json({ archived: 0, inbox: leads.length, new: leads.filter(({ isRead }) => !isRead).length })
})

bff.get('/v1/products', c => {
  const { world, agent, clock } = c.var
  const listing = ownListing(world, agent, c.req.query('listing_id'))
  if (!listing) return listingNotFound(c)
  const isActive = listing.status === 'ACT'
  const hasZephra = listing.products.some(({ code }) => code === 'zephra')
  const isPromoted = runningCampaign(world, clock.date(), listing) !== undefined
  const products = [
    { product: 'zephra', eligible: isActive && !hasZephra && agent.credits.adCredit >= chargesOf(listing).zephra! },
    // Don't check the credits here, because a campaign has a daily budget instead of a price.
    { product: 'promoted-listing', eligible: isActive && agent.country === 'sg' && !isPromoted }
  ]
  return c.json(products satisfies ProductEligibility[])
})

bff.get('/v1/listingManagement/:id', c => {
  const { world, agent, clock } = c.var
  const listing = ownListing(world, agent, c.req.param('id'))
  const { status_code: statuses = 'ACT' } = c.req.query()
  if (!listing || !statuses.split(',').includes(listing.status)) return listingNotFound(c)
  const response = managedListing(world, clock.date(), listing, c.req.query('locale') ?? 'en')
  return c.json(response satisfies WithNulls<ManagedListing>)
})

bff.get('/v5/listings/:id', c => {
  const { world, agent } = c.var
  const listing = ownListing(world, agent, c.req.param('id'))
  if (!listing) return listingNotFound(c)
  return c.json(unifiedListing(world, listing, c.req.query('locale') ?? 'en') satisfies UnifiedListing)
})

bff.post('/v1/linked-media/validate', async c => {
  const { html } = await c.req.json()
  const embedUrl = playerOf(String(html))
  return c.json({ isValid: embedUrl !== undefined, embedUrl } satisfies LinkedMediaResponse)
})

bff.post('/v1/linked-media/expand-url/tiktok', async c => {
  const { urlOrig } = await c.req.json()
  const address = expandTiktok(String(urlOrig))
  return address ? c.json(address) : errorResponse(c, 404, 'LINK_NOT_FOUND', 'There is no such short link')
})

/** Returns a media item, if it belongs to one of the agent's listings. */
function listingMedium({ var: { world, agent } }: Request, id: number | string) {
  const found = findMedia(world, id)
  return found && ownListing(world, agent, found.listing.id) && found.medium
}

bff.post('/v1/media/coverMedia/:id', c => {
  const medium = listingMedium(c, c.req.param('id'))
  if (!medium) return mediumNotFound(c)
  makeCover(c.var.world, medium.id)
  return c.json({ status: 'OK' })
})

bff.post('/v1/media/rotate', async c => {
  const { data } = (await c.req.json()) as { data: { mediaId: number; angle: number }[] }
  const photos = data.map(({ mediaId }) => listingMedium(c, mediaId))
  if (!photos.every(each => each?.kind === 'photo')) return mediumNotFound(c)
  if (data.some(({ angle }) => angle % 90 !== 0)) {
    return errorResponse(c, 422, 'INVALID_ROTATION', 'The angle must be a multiple of 90')
  }
  for (const { mediaId, angle } of data) rotations(c.var.world).set(Number(mediaId), angle % 360)
  return c.json({ status: 'OK' })
})

bff.get('/v1/media/:id', c => {
  const medium = ownMedium(c)
  return medium ? c.json(mediaResponse(medium)) : mediumNotFound(c)
})

bff.post('/v1/media/crop/:id', async c => {
  const medium = ownMedium(c)
  if (!medium) return mediumNotFound(c)
  const { modifiedFile } = await c.req.parseBody()
  if (!(modifiedFile instanceof File)) return errorResponse(c, 400, 'FILE_MISSING', 'The cropped picture is missing')
  medium.modifiedUrl = storeFile(c.var.world, modifiedFile)
  return c.json(mediaResponse(medium))
})

function ownMedium({ var: { world, agent }, req }: Request) {
  const medium = agentMedia(world).get(req.param('id'))
  return medium?.agentId === agent.id ? medium : undefined
}

const mediaResponse = ({ id, url, modifiedUrl, mimeType }: NonNullable<ReturnType<typeof ownMedium>>): AgentMedia => ({
  id,
  mediaUrl: modifiedUrl ?? url,
  mimeType,
  statusCode: 'ACT'
})
