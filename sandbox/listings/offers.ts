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
  made: number
  isTaken?: true
}

interface Moment {
  world: World
  now: Date
}

interface Terms {
  /** Whether requests have no offer keys. They then accept the newest offer. */
  isKeyless?: boolean
  /** Returns whether the request applies to a listing, by its status on the marketplace. */
  appliesTo?: (status: ListingStatus, brand: Brand) => boolean
}

/** How long an offer is valid, in ms. */
const offerLife = 3600_000

const offers = createPerWorld(() => new Map<string, Offer>())

/** Returns what it costs to post the listing on each of the agent's marketplaces. */
export function createOffers(
  { world, now }: Moment,
  agent: Agent,
  listing: Listing,
  wanted: { actions: ProductTypeCode[]; currencies: CurrencyTypeCode[]; withBalance: boolean }
): AdsProduct[] {
  const posts = wanted.actions.flatMap(action =>
    brandsOf(world, agent).flatMap(brand => wanted.currencies.map(currency => ({ action, brand, currency })))
  )
  return posts.map(post => {
    const publishKey = `offer-${offers(world).size + 1}`
    offers(world).set(publishKey, { ...post, listingId: listing.id, made: now.getTime() })
    return {
      brand: post.brand,
      listingStatusCode: statusOn(listing, post.brand),
      currencyTypeCode: post.currency,
      typeCode: post.action,
      tierCode: ProductTierCode.Standard,
      duration: { value: daysPosted, periodCode: ProductPeriodCode.Day },
      totalCost: costOf(listing, post),
      publishKey,
      denialReasons: reasons(denialOf(world, agent, listing, post), wanted.withBalance),
      ...(wanted.withBalance && { remaining: balanceOf(world, agent, post.brand, post.currency) })
    }
  })
}

function reasons(denial: DenialReasonType | undefined, withBalance: boolean): DenialReasonType[] {
  // Offers contain the listing's status anyway. Only reposts report that the listing isn't active.
  if (denial === DenialReasonType.ViolatedListingStatusState) return []
  if (!withBalance && (!denial || denial === DenialReasonType.InsufficientBalance)) {
    return [DenialReasonType.BalanceInfoNotRequested]
  }
  return denial ? [denial] : []
}

/** Posts the listing where the agent accepts an offer or, without any, on every marketplace that it is ready for. */
export function acceptOffers(
  moment: Moment,
  agent: Agent,
  listing: Listing,
  taken: { brand: Brand; publishKey?: string }[],
  { isKeyless, appliesTo = () => true, ...wanted }: Omit<Posting, 'brand'> & Terms
): PostingResult[] {
  const post = (brand: Brand, fault?: DenialReasonType): PostingResult => {
    const denial = fault ?? postListing(moment, agent, listing, { ...wanted, brand })
    return { brand, isSuccess: !denial, denialReasons: denial ? [denial] : [] }
  }
  if (taken.length === 0) {
    const isReady = (brand: Brand) => (statusOn(listing, brand) === 'ACT') === (wanted.action === 'repost')
    const ready = brandsOf(moment.world, agent).filter(isReady)
    // Return the reason if nothing happens: without any result, the response would count as success.
    return (ready.length > 0 ? ready : [agent.brand]).map(brand => post(brand))
  }
  return taken.map(({ brand, publishKey }) => {
    const key = isKeyless ? newestKey(moment.world, listing, { ...wanted, brand }) : publishKey
    const isWrong = !appliesTo(statusOn(listing, brand), brand)
    const fault = keyFault(moment, listing, { ...wanted, brand }, key)
    const result = post(brand, fault ?? (isWrong ? DenialReasonType.ViolatedListingStatusState : undefined))
    const offer = offers(moment.world).get(key ?? '')
    if (offer && result.isSuccess) offer.isTaken = true
    return result
  })
}

const isFor = (offer: Offer, { id }: Listing, { brand, action, currency }: Posting) =>
  offer.listingId === id && offer.brand === brand && offer.action === action && offer.currency === currency

const newestKey = (world: World, listing: Listing, post: Posting) =>
  [...offers(world)].findLast(([, offer]) => isFor(offer, listing, post))?.[0]

function keyFault({ world, now }: Moment, listing: Listing, post: Posting, publishKey?: string) {
  if (!publishKey) return DenialReasonType.PublishKeyNotFound
  const offer = offers(world).get(publishKey)
  if (!offer) return DenialReasonType.InvalidPublishKey
  const { made, isTaken } = offer
  if (isTaken) return DenialReasonType.PublishKeyIsUsed
  if (now.getTime() - made > offerLife) return DenialReasonType.QuoteExpired
  return isFor(offer, listing, post) ? undefined : DenialReasonType.PublishKeyMismatched
}
