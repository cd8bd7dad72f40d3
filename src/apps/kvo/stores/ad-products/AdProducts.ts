import { listingsChanged } from '@core/host-bridge/hostBridge'
import { bestEffort } from '@core/network/bestEffort'
import { path } from '@core/network/path'
import { sendChangeOrThrow } from '@core/network/sendChangeOrThrow'
import type { Refusal } from '@core/payments/faults'
import type { Outcome } from '@core/payments/SinglePayments'
import { makeAutoObservable } from 'mobx'
import { adProductsUrl, productAutoUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { NOOP } from '../../base/constants/common'
import { NetworkService } from '../../base/network/NetworkService'
import { isOutcomeUnknown } from '../../base/network/RequestError'
import { runRequest } from '../../base/network/runRequest'
import type { AppState } from '../AppState'
import type { Auth } from '../auth/Auth'
import type { PaidResponse, Payments } from '../credits/Payments'
import { getListing } from '../listings/fetchListing'
import type { Listing } from '../listings/Listing'
import type { ExpectedStores } from '../Stores'

type ListingId = number | string

interface Repost {
  listingId: ListingId
  charge: number | undefined
  origin: string
}

interface NotificationSwitch {
  productType: string
  listingId: ListingId
  toggleValue: boolean
}

/** Reposts listings, and switches notifications about free slots for ad products on or off. */
export class AdProducts {
  /** Whether the picker for the duration of an auto-repost is open. */
  isDurationPickerVisible = false

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState,
    private readonly payments: Payments,
    private readonly listings: () => ExpectedStores['listings'] | undefined
  ) {
    makeAutoObservable<AdProducts, 'payments' | 'listings'>(
      this,
      { authStore: false, appStateStore: false, payments: false, listings: false },
      { autoBind: true }
    )
  }

  /** Reposts a listing, which moves it back to the top. The failure callback gets the error code, if there is one. */
  repostListing(
    { listingId, charge, origin }: Repost,
    successCallback: () => unknown = NOOP,
    failureCallback: (code?: Refusal['code']) => unknown = NOOP
  ): Promise<Outcome> {
    const { locale } = this.appStateStore
    const userId = this.authStore.data?.user.agentId
    const fetchStatus = async () => (await getListing(listingId, locale)).repostStatus ?? { now: true }
    // Assume that the listing can't be reposted again for now, because its reload may be late or fail.
    let repostStatus: Listing['repostStatus'] = { now: false }
    return this.payments.payForListings<PaidResponse, Listing['repostStatus']>([listingId], {
      product: 'repost',
      charge,
      showsLoader: true,
      send: () =>
        NetworkService.post<PaidResponse>(
          `/listing/repost?region=${COUNTRY}`,
          { data: { listingId, expectedCredit: charge, userId, origin } },
          null,
          adProductsUrl(locale)
        ),
      log: 'Error while reposting listing',
      // Load the repost status first, to compare it with the status afterwards. If `next` hasn't changed by then, it
      // comes from an earlier repost, and this one hasn't worked.
      before: () => bestEffort(fetchStatus()),
      isDone: async before => {
        const found = await fetchStatus()
        if (found.now) return false
        repostStatus = found
        return before !== undefined && found.next !== before.next
      },
      onSuccess: () => {
        this.listings()?.amend([listingId], { repostStatus })
        return successCallback()
      },
      onFailure: ({ code }) => failureCallback(code)
    })
  }

  /** Switches notifications about free slots for the ad product on or off. */
  async toggleAdProductNotifications(
    { productType, listingId, toggleValue }: NotificationSwitch,
    successCallback: () => unknown = NOOP,
    failureCallback: (error: unknown) => unknown = NOOP
  ): Promise<void> {
    const agentId = this.authStore.data?.user.agentId
    await runRequest({
      showsLoader: true,
      send: () =>
        sendChangeOrThrow({
          isDone: async () => {
            const { productNotificationStatus: now } = await getListing(listingId, this.appStateStore.locale)
            return (now?.[productType] === true) === toggleValue
          },
          send: () =>
            NetworkService.post(
              `${path`/api/v1/product/${productType}/notifications`}?region=${COUNTRY}`,
              { data: { agentId, listingIds: [listingId], isEnabled: toggleValue } },
              null,
              productAutoUrl(this.appStateStore.locale),
              ''
            )
        }),
      log: 'Error while switching ad product notifications',
      onSuccess: () => successCallback(),
      onFailure: error => {
        if (isOutcomeUnknown(error)) listingsChanged.next()
        return failureCallback(error)
      }
    })
  }

  clear() {
    this.isDurationPickerVisible = false
  }
}
