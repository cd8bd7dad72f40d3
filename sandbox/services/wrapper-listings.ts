import { CurrencyTypeCode, ProductTypeCode } from '@service/dorvelle-api/adProductCodes'
import type { BuildingRequest, Posting, PostingResponse } from '@service/dorvelle-api/DorvelleApi'
import type { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import type { Offerings } from '@service/wrapper-listings/AdsProduct'
import type { ListingPayload, Listing as SavedListing } from '@service/wrapper-listings/Listing'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import type { CreditSummary } from '@service/wrapper-listings/ListingsApi'
import type { ListingPermissions } from '@service/wrapper-listings/PermissionsApi'
import type { ReferenceData } from '@service/wrapper-listings/ReferenceApi'
import type { UserProfile } from '@service/wrapper-listings/UsersApi'
import type { Context } from 'hono'
import type { Agent, Brand, Listing } from '../data/types'
import { balanceOf, brandsOf } from '../listings/credits'
import { acceptOffers, createOffers } from '../listings/offers'
import { payloadErrors } from '../listings/payloadErrors'
import { ownListing } from '../listings/posting'
import { referencesOf } from '../listings/references'
import { savedListing } from '../listings/savedListing'
import { createListing, saveListing } from '../listings/saveListing'
import { statusOf } from '../listings/statusOf'
import { storeMessage } from '../receivedMessages'
import { errorResponse, listingNotFound, type SignedInEnv, service } from '../service'
import { placesOfLevel } from './locations'
import { recordOf } from './project-details'

type Request = Context<SignedInEnv>

const { AdCredit, UniversalCredit } = CurrencyTypeCode
const { Activate, Repost } = ProductTypeCode
const partialSuccess = 10

export const wrapperListings = service()

wrapperListings.get('/v1/users/profile', c => c.json(profileOf(c.var.agent) satisfies UserProfile))

wrapperListings.get('/v1/references', c => {
  const isThai = (c.req.header('accept-language') ?? '').startsWith('th')
  return c.json(referencesOf(c.var.world, c.var.agent.country, isThai) satisfies ReferenceData)
})

wrapperListings.post('/v1/listings', async c => {
  const { world, agent, clock } = c.var
  const payload = (await c.req.json()) as ListingPayload
  const errors = payloadErrors(world, payload)
  if (Object.keys(errors).length > 0) return invalid(c, errors)
  return c.json({ id: createListing(world, clock.date(), agent, payload).id }, 201)
})

wrapperListings.get('/v1/listings/:id', c => {
  const listing = requestedListing(c)
  return listing ? c.json(savedListing(c.var.world, listing) satisfies SavedListing) : listingNotFound(c)
})

wrapperListings.patch('/v1/listings/:id', async c => {
  const listing = requestedListing(c)
  if (!listing) return listingNotFound(c)
  const payload = (await c.req.json()) as ListingPayload
  const errors = payloadErrors(c.var.world, payload)
  if (Object.keys(errors).length > 0) return invalid(c, errors)
  saveListing(c.var.world, c.var.clock.date(), listing, payload)
  return c.json({ id: listing.id })
})

wrapperListings.get('/v1/permissions/listings/:id', c => {
  const listing = requestedListing(c)
  return listing ? c.json(permissionsOf(listing) satisfies ListingPermissions) : listingNotFound(c)
})

wrapperListings.get('/v1/ads-products/offerings', c => {
  const { listingId, groupTypeCodes } = c.req.query()
  return offersResponse(c, listingId, groupTypeCodes, { currencies: [AdCredit], withBalance: true })
})

wrapperListings.get('/v2/ads-products/offerings', c => {
  const { listingIds, groupTypeCodes, includeBalance } = c.req.query()
  const currencies = [AdCredit, UniversalCredit]
  return offersResponse(c, listingIds, groupTypeCodes, { currencies, withBalance: includeBalance === 'true' })
})

wrapperListings.get('/v2/ads-products/credit-summary', c => {
  const { world, agent } = c.var
  const row = (currencyTypeCode: CurrencyTypeCode, brand: Agent['brand']) => {
    return { currencyTypeCode, brand, remaining: balanceOf(world, agent, brand, currencyTypeCode) }
  }
  const data = [...brandsOf(world, agent).map(brand => row(AdCredit, brand)), row(UniversalCredit, agent.brand)]
  return c.json({ data } satisfies CreditSummary)
})

wrapperListings.post('/v1/listings/:id/publish', async c => {
  const { publishes } = (await c.req.json()) as { publishes: Posting[] }
  // On the agent's own marketplace, only publish drafts here. The service for ad products reactivates expired listings.
  const appliesTo = (status: ListingStatus, brand: Brand) => status === 'DRAFT' || brand !== c.var.agent.brand
  const results = acceptPostings(c, publishes, { action: Activate, currency: AdCredit, appliesTo })
  if (!results) return listingNotFound(c)
  const statuses = results.map(({ denialReasons }) => statusOf(denialReasons[0]))
  const isPartial = new Set(statuses).size > 1 && statuses.includes(200)
  return c.json({ status: isPartial ? partialSuccess : (statuses[0] ?? 200) } satisfies PostingResponse)
})

const actions = { publish: Activate, reactivate: Activate, repost: Repost }

wrapperListings.post('/v2/listings/:id/:action{publish|repost|reactivate}', async c => {
  const name = c.req.param('action') as keyof typeof actions
  const body = await c.req.json()
  const results = acceptPostings(c, body[name === 'publish' ? 'publishes' : `${name}s`], {
    action: actions[name],
    currency: body.currencyTypeCode,
    appliesTo: status => name === 'repost' || (status === 'DRAFT') === (name === 'publish')
  })
  return results ? c.json({ results } satisfies PostingResponse) : listingNotFound(c)
})

wrapperListings.post('/v1/location/building-request', async c => {
  const { issueType, state, city, township, postcode, street } = (await c.req.json()) as BuildingRequest
  if ([issueType, state, city, township, postcode, street].every(text => text?.trim())) return storeMessage(c)
  return errorResponse(c, 422, 'VALIDATION_FAILED', 'The location of the building is incomplete')
})

wrapperListings.get('/location/levels/:code', c => {
  const answer = placesOfLevel(c.var.world, c.var.agent.country, c.req.param('code'), c.req.query())
  return answer ? c.json(answer) : errorResponse(c, 400, 'INVALID_LEVEL', 'There is no such level')
})

wrapperListings.get('/project/project', c => {
  const { world, agent } = c.var
  const project = world.projects.get(c.req.query('id'))
  if (project?.country !== agent.country) return errorResponse(c, 404, 'PROJECT_NOT_FOUND', 'There is no such project')
  return c.json(recordOf(world, project, c.req.query('locale') ?? 'en'))
})

const requestedListing = (c: Request) => ownListing(c.var.world, c.var.agent, c.req.param('id'))

const invalid = (c: Request, details: Record<string, string>) =>
  errorResponse(c, 422, 'VALIDATION_FAILED', 'The listing cannot be saved like this', { details })

function offersResponse(
  c: Request,
  listingId: string | undefined,
  groups: string | undefined,
  terms: { currencies: CurrencyTypeCode[]; withBalance: boolean }
) {
  const { world, agent, clock } = c.var
  const listing = ownListing(world, agent, listingId)
  if (!listing) return listingNotFound(c)
  const requestedActions = [Activate, Repost].filter(
    action => groups?.split(',').includes(action) ?? action === Activate
  )
  const products = createOffers({ world, now: clock.date() }, agent, listing, { actions: requestedActions, ...terms })
  return c.json({ products } satisfies Offerings)
}

function acceptPostings(c: Request, postings: Posting[] | undefined, terms: Parameters<typeof acceptOffers>[4]) {
  const { world, agent, clock } = c.var
  const listing = requestedListing(c)
  return (
    listing &&
    acceptOffers({ world, now: clock.date() }, agent, listing, postings ?? [], {
      ...terms,
      isKeyless: c.var.openVariant !== undefined
    })
  )
}

/** Fields that can't be changed after the listing has been posted. */
const fixedOncePosted: ListingEditPermissionsKey[] = [
  ListingEditPermissionsKey.PropertyTypeGroup,
  ListingEditPermissionsKey.PropertySubType,
  ListingEditPermissionsKey.ListingType,
  ListingEditPermissionsKey.LocationText,
  ListingEditPermissionsKey.PostalCode,
  ListingEditPermissionsKey.Street,
  ListingEditPermissionsKey.UnitNumberBlock
]

function permissionsOf({ status }: Listing): ListingPermissions {
  const keys = Object.values(ListingEditPermissionsKey)
  const edit = keys.map(key => [key, status === 'DRAFT' || !fixedOncePosted.includes(key)])
  return { permissions: { edit: Object.fromEntries(edit) } }
}

function profileOf(agent: Agent) {
  const { id, umstId, account } = agent
  const categories = { R: account.residential, C: account.commercial }
  return {
    id,
    trackingId: umstId,
    fullName: agent.fullName,
    email: agent.email,
    mobile: agent.phone,
    account: { type: account.type, subType: account.subType },
    packageInfo: { code: agent.package.code, description: agent.package.description },
    permissions: {
      listing: {
        canEdit: true,
        permission: { categoryType: Object.entries(categories).flatMap(([code, isAllowed]) => (isAllowed ? code : [])) }
      }
    },
    externalAttributes: agent.otherBrandId ? [{ listerId: agent.otherBrandId }] : []
  }
}
