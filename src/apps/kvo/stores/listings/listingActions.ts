import { listingsChanged } from '@core/host-bridge/hostBridge'
import { bestEffort } from '@core/network/bestEffort'
import { isNotFound } from '@core/network/isNotFound'
import { path } from '@core/network/path'
import { sendChangeOrThrow } from '@core/network/sendChangeOrThrow'
import type { Refusal } from '@core/payments/faults'
import type { Outcome } from '@core/payments/SinglePayments'
import { action } from 'mobx'
import { adProductsUrl, bffUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY, LOCALE } from '../../base/constants/build'
import { NOOP } from '../../base/constants/common'
import { ListingStatusCodes } from '../../base/constants/listings'
import { NetworkService } from '../../base/network/NetworkService'
import { RequestError } from '../../base/network/RequestError'
import { runRequest, withLoader } from '../../base/network/runRequest'
import type { PaidResponse } from '../credits/Payments'
import { AvailabilityActionTypes } from './AvailabilityActionTypes'
import { getListing, getPage } from './fetchListing'
import { isSameId, type Listing, type ListingId } from './Listing'
import type { Listings } from './Listings'
import { findRow } from './rows'

/** Called after a failure. `code` distinguishes unsent requests from those with an unknown outcome. */
type FailureCallback = (description: string | undefined, code: Refusal['code']) => unknown

export interface Delisting {
  /** One listing, or all selected listings. */
  listing: Listing | readonly Listing[]
  origin?: string
}

const regionQuery = `?region=${COUNTRY}`

const pastStatuses: readonly string[] = [
  ListingStatusCodes.Comp,
  ListingStatusCodes.Del,
  ListingStatusCodes.Exp,
  ListingStatusCodes.Past
]

interface ReloadOptions {
  isMovedToTop?: boolean
  onSuccess?: (listing: Listing) => unknown
  onFailure?: () => unknown
  isLoaderHidden?: boolean
  /** Updates the listing even if the list hasn't been loaded. */
  isListOptional?: boolean
  statusCode?: string
}

export async function updateListingAfterRepost(
  this: Listings,
  listingId: ListingId,
  {
    isMovedToTop = false,
    onSuccess = NOOP,
    onFailure = NOOP,
    isLoaderHidden = false,
    isListOptional = false,
    statusCode
  }: ReloadOptions = {}
): Promise<void> {
  let updated: Listing | undefined
  const isRequested = ({ id }: { id: ListingId }) => isSameId(id, listingId) && (this.data.length > 0 || isListOptional)
  await runRequest({
    target: [this, 'listing', listingId],
    showsLoader: !isLoaderHidden,
    send: () => getListing(listingId, this.stores.appState.locale, statusCode),
    write: response => {
      if (isRequested(response)) updated = this.updateListing(response, isMovedToTop, {}, statusCode)
    },
    log: 'Error while updating listing after repost',
    onSuccess: response => {
      if (!isRequested(response)) return onFailure()
      // If a newer request has replaced this one, `updated` is undefined, so use the response.
      return onSuccess(updated ?? this.complete([response])[0]!)
    },
    onFailure: () => onFailure()
  })
}

export async function addNote(
  this: Listings,
  { listingId, note }: { listingId: ListingId; note: string },
  successCallback: () => unknown = NOOP,
  failureCallback: (error: unknown) => unknown = NOOP
): Promise<void> {
  const { locale } = this.stores.appState
  await runRequest({
    showsLoader: true,
    send: () =>
      sendChangeOrThrow({
        send: () =>
          NetworkService.patch(
            path`/listingManagement/${listingId}` + regionQuery,
            { data: { notes: note } },
            null,
            bffUrl(locale)
          ),
        isDone: async () => ((await getListing(listingId, locale)).notes ?? '') === note
      }),
    write: () => this.amend([listingId], { notes: note }),
    log: 'Error while adding note to listing',
    onSuccess: () => {
      listingsChanged.next()
      return successCallback()
    },
    onFailure: error => {
      listingsChanged.next()
      return failureCallback(error)
    }
  })
}

/** Tells the service whether a listing is still available. Shows the loader until the listing has been reloaded. */
export async function updateAvailabilityStatus(
  this: Listings,
  listingId: ListingId,
  status: string,
  isRefreshSkipped = false,
  successCallback: () => unknown = NOOP,
  failureCallback: FailureCallback = NOOP
): Promise<void> {
  const { auth, appState, listingIssues, payments } = this.stores
  const work = payments.once<object>({
    send: () =>
      NetworkService.post(
        `/listingManagement/availability-status${regionQuery}&agent_id=${auth.data?.user.agentId}`,
        { data: { status, listingIds: [listingId] } },
        null,
        bffUrl(appState.locale)
      ),
    isDone: async () => {
      const { statusCode, promptInfo } = await getListing(listingId, appState.locale)
      if (status === AvailabilityActionTypes.Completed) return statusCode === ListingStatusCodes.Comp
      if (statusCode !== ListingStatusCodes.Active) return false
      const hasOffer = promptInfo?.type === 'IN_OFFER_PROMPT'
      return status === AvailabilityActionTypes.InOffer ? hasOffer : !promptInfo?.type || promptInfo.type === 'NONE'
    },
    subjects: [`status of listing ${listingId}`],
    refusalOf: () => undefined,
    onSuccess: async () => {
      const { signInCount } = auth
      if (!isRefreshSkipped && status === AvailabilityActionTypes.Completed) {
        this.removeListingFromList(listingId)
      } else {
        void listingIssues.fetchAndUpdateListingIssues()
        if (!isRefreshSkipped) await bestEffort(this.updateListingAfterRepost(listingId, { isLoaderHidden: true }))
      }
      // The agent may have signed out while the listing was being reloaded.
      if (signInCount === auth.signInCount) await successCallback()
    },
    onFailure: withListingsRefresh(failureCallback)
  })
  await withLoader(() => work)
}

/** Takes listings off the market. Updates the status optimistically, and restores it if the request fails. */
export async function changeListingStatus(
  this: Listings,
  { listing, origin }: Delisting,
  statusCode: Listing['statusCode'],
  successCallback: () => unknown = NOOP,
  failureCallback: FailureCallback = NOOP
): Promise<void> {
  const { auth, appState, payments } = this.stores
  const listings = [listing].flat() as Listing[]
  const listingIds = listings.map(({ id }) => id)
  const previousStatuses = listings.map(
    ({ id, statusCode: previousStatus }) => [id, this.getListingById(id)?.statusCode ?? previousStatus] as const
  )
  const removeFromList = action(() => {
    if (!Array.isArray(listing)) return this.removeListingFromList(listingIds[0]!)
    this.removeMultipleFromList(listingIds)
    Object.assign(this.fetchInfo, { hasMoreData: true, page: this.listingMultiSelectPage })
    void this.fetchListing({ fetchNew: false })
  })
  this.amend(listingIds, { statusCode })
  await payments.once<object>({
    send: () =>
      NetworkService.post(
        `/listingManagement/delist${regionQuery}`,
        { data: { listingIds, agentId: auth.data?.user.agentId, statusCode, origin } },
        null,
        bffUrl(appState.locale),
        'v1'
      ),
    isDone: async () => {
      const query = { status_code: statusCode, page: 1, limit: listingIds.length }
      const common = await this.getCommonListingParams()
      const { listings: changed } = await getPage({ ...common, ...query, 'listing_id[]': listingIds }, appState.locale)
      if (changed.length === listingIds.length) return true
      return changed.length === 0 ? false : undefined
    },
    subjects: listingIds.map(id => `status of listing ${id}`),
    showsLoader: true,
    refusalOf: () => undefined,
    log: 'Error while changing listing status',
    onSuccess: () => {
      removeFromList()
      return successCallback()
    },
    onFailure: ({ code }, error) => {
      for (const [id, previousStatus] of previousStatuses) this.amend([id], { statusCode: previousStatus })
      return withListingsRefresh(failureCallback)({ code }, error)
    }
  })
}

export function deactivateListing(
  this: Listings,
  delisting: Delisting,
  successCallback?: () => unknown,
  failureCallback?: FailureCallback
): Promise<void> {
  return this.changeListingStatus(delisting, ListingStatusCodes.Exp, successCallback, failureCallback)
}

/** Marks listings as sold or rented out. */
export function markListingAsCompleted(
  this: Listings,
  delisting: Delisting,
  successCallback?: () => unknown,
  failureCallback?: FailureCallback
): Promise<void> {
  return this.changeListingStatus(delisting, ListingStatusCodes.Comp, successCallback, failureCallback)
}

/** Deletes a draft or a past listing. Ignores active listings, without calling a callback. */
export async function deleteListing(
  this: Listings,
  { id, statusCode }: { id: ListingId; statusCode: string },
  successCallback: () => unknown = NOOP,
  failureCallback: FailureCallback = NOOP
): Promise<void> {
  if (statusCode === ListingStatusCodes.Active) return
  const { locale } = this.stores.appState
  const kind = pastStatuses.includes(statusCode) ? 'past' : 'draft'
  await this.stores.payments.once<{ status?: string }>({
    send: () =>
      NetworkService.del(
        `${path`/listing/${kind}/${id}`}${regionQuery}&locale=${LOCALE}`,
        { data: {} },
        null,
        bffUrl(locale)
      ),
    isDone: async () => {
      try {
        const found = await getListing(id, locale, statusCode)
        return found.statusCode === ListingStatusCodes.Del && statusCode !== ListingStatusCodes.Del
      } catch (error) {
        if (isNotFound(error)) return true
        throw error
      }
    },
    subjects: [`status of listing ${id}`],
    refusalOf: ({ status }) => (status === 'OK' ? undefined : {}),
    onSuccess: () => {
      this.removeListingFromList(id)
      return successCallback()
    },
    onFailure: withListingsRefresh(failureCallback)
  })
}

/** Puts a draft or a past listing on the market, for ad credits. */
export function activateListing(
  this: Listings,
  { id, charge, origin }: { id: ListingId; charge: number | undefined; origin: string },
  successCallback: () => unknown = NOOP,
  failureCallback: (status: Refusal['code'], description?: string) => unknown = NOOP,
  showsLoader = true
): Promise<Outcome> {
  const { auth, appState, payments } = this.stores
  const userId = auth.data?.user.agentId
  return payments.payForListings<PaidResponse>([id], {
    product: 'activation',
    charge,
    showsLoader: showsLoader,
    send: () =>
      NetworkService.post(
        `/listing/activate${regionQuery}`,
        { data: { listingId: id, expectedCredit: charge, userId, origin } },
        null,
        adProductsUrl(appState.locale)
      ),
    log: 'Error while activating listing',
    isDone: async () => (await getListing(id, appState.locale)).statusCode === ListingStatusCodes.Active,
    onSuccess: response => {
      // Remove the listing from the list, unless a reload after a lost response has already done so.
      if (response || findRow(this[this.shownList], id)) this.removeListingFromList(id)
      return successCallback()
    },
    onFailure: ({ code, description }) => failureCallback(code, description)
  })
}

/** Wraps a failure callback. Also refreshes the listings, because the app's data may be outdated. */
const withListingsRefresh =
  (failureCallback: FailureCallback) =>
  ({ code }: Refusal, error?: unknown) => {
    listingsChanged.next()
    return failureCallback(descriptionOf(error), code)
  }

function descriptionOf(error: unknown): string | undefined {
  const data = error instanceof RequestError ? (error.response?.data as PaidResponse | undefined) : undefined
  return data?.statusDescription ?? undefined
}
