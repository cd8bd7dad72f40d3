import {
  CurrencyTypeCode,
  ProductPeriodCode,
  ProductTierCode,
  ProductTypeCode
} from '@service/dorvelle-api/adProductCodes'
import { DenialReasonType } from '@service/dorvelle-api/DenialReasonType'
import type { PostingResult } from '@service/dorvelle-api/DorvelleApi'
import type { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import type { AdsProduct } from '@service/wrapper-listings/AdsProduct'
import { createPerWorld } from '../createPerWorld'
import type { Agent, Brand, Listing } from '../data/types'
import type { World } from '../data/World'
import { daysPosted } from './charges'
import { balanceOf, brandsOf } from './credits'
import { costOf, denialOf, type Posting, postListing, statusOn } from './posting'

interface Offer extends Posting {
  listingId: number
  createdAt: number
  isUsed?: true
}

interface RequestContext {
  world: World
  now: Date
}

interface Terms {
  /** True if requests don't identify the accepted offer. The newest offer then counts as accepted. */
  isKeyless?: boolean
  /** Returns whether a listing with this status can be posted on the marketplace. Defaults to allowing every status. */
  appliesTo?: (status: ListingStatus, brand: Brand) => boolean
}

/** How long an offer is valid, in ms. */
const offerLifetime = 3600_000

const offers = createPerWorld(() => new Map<string, Offer>())

/** Returns what it costs to post the listing on each of the agent's marketplaces. */
export function createOffers(
  { world, now }: RequestContext,
  agent: Agent,
  listing: Listing,
  request: { actions: ProductTypeCode[]; currencies: CurrencyTypeCode[]; withBalance: boolean }
): AdsProduct[] {
  const posts = request.actions.flatMap(action =>
    brandsOf(world, agent).flatMap(brand => request.currencies.map(currency => ({ action, brand, currency })))
  )
  return posts.map(post => {
    const publishKey = `offer-${offers(world).size + 1}`
    offers(world).set(publishKey, { ...post, listingId: listing.id, createdAt: now.getTime() })
    return {
      brand: post.brand,
      listingStatusCode: statusOn(listing, post.brand),
      currencyTypeCode: post.currency,
      typeCode: post.action,
      tierCode: ProductTierCode.Standard,
      duration: { value: daysPosted, periodCode: ProductPeriodCode.Day },
      totalCost: costOf(listing, post),
      publishKey,
      denialReasons: reasons(denialOf(world, agent, listing, post), request.withBalance),
      ...(request.withBalance && { remaining: balanceOf(world, agent, post.brand, post.currency) })
    }
  })
}

function reasons(denial: DenialReasonType | undefined, withBalance: boolean): DenialReasonType[] {
  // Leave out this reason, because each offer already contains the listing's status.
  if (denial === DenialReasonType.ViolatedListingStatusState) return []
  if (!withBalance && (!denial || denial === DenialReasonType.InsufficientBalance)) {
    return [DenialReasonType.BalanceInfoNotRequested]
  }
  return denial ? [denial] : []
}

/**
 * Posts the listing on the marketplaces whose price offers the agent accepts. If `accepted` is empty, posts the listing
 * on every marketplace where its status allows that.
 */
export function acceptOffers(
  context: RequestContext,
  agent: Agent,
  listing: Listing,
  accepted: { brand: Brand; publishKey?: string }[],
  { isKeyless, appliesTo = () => true, ...posting }: Omit<Posting, 'brand'> & Terms
): PostingResult[] {
  const post = (brand: Brand, error?: DenialReasonType): PostingResult => {
    const denial = error ?? postListing(context, agent, listing, { ...posting, brand })
    return { brand, isSuccess: !denial, denialReasons: denial ? [denial] : [] }
  }
  if (accepted.length === 0) {
    const isReady = (brand: Brand) => (statusOn(listing, brand) === 'ACT') === (posting.action === 'repost')
    const ready = brandsOf(context.world, agent).filter(isReady)
    // If no marketplace is ready, try the agent's own one to get the reason. An empty result would count as success.
    return (ready.length > 0 ? ready : [agent.brand]).map(brand => post(brand))
  }
  return accepted.map(({ brand, publishKey }) => {
    const key = isKeyless ? newestKey(context.world, listing, { ...posting, brand }) : publishKey
    const hasWrongStatus = !appliesTo(statusOn(listing, brand), brand)
    const keyError = keyErrorOf(context, listing, { ...posting, brand }, key)
    const result = post(brand, keyError ?? (hasWrongStatus ? DenialReasonType.ViolatedListingStatusState : undefined))
    const offer = offers(context.world).get(key ?? '')
    if (offer && result.isSuccess) offer.isUsed = true
    return result
  })
}

const isFor = (offer: Offer, { id }: Listing, { brand, action, currency }: Posting) =>
  offer.listingId === id && offer.brand === brand && offer.action === action && offer.currency === currency

const newestKey = (world: World, listing: Listing, post: Posting) =>
  [...offers(world)].findLast(([, offer]) => isFor(offer, listing, post))?.[0]

function keyErrorOf({ world, now }: RequestContext, listing: Listing, post: Posting, publishKey?: string) {
  if (!publishKey) return DenialReasonType.PublishKeyNotFound
  const offer = offers(world).get(publishKey)
  if (!offer) return DenialReasonType.InvalidPublishKey
  const { createdAt, isUsed } = offer
  if (isUsed) return DenialReasonType.PublishKeyIsUsed
  if (now.getTime() - createdAt > offerLifetime) return DenialReasonType.QuoteExpired
  return isFor(offer, listing, post) ? undefined : DenialReasonType.PublishKeyMismatched
}
