import { moderationUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { NOOP } from '../../base/constants/common'
import { askFor } from '../../base/network/ask'
import { NetworkService } from '../../base/network/NetworkService'
import type { AppState } from '../AppState'
import type { Auth } from '../auth/Auth'

/** An agent's request to have a listing verified. */
export interface Application {
  id?: number
  /** Such as "eligible", "pending" or "verified". */
  status: string
  expiryDate?: string
  /** What an application that was turned down lacked, and what those who looked at it wrote. */
  missingCriteria?: string[]
  moderatorComments?: string[]
}

type ListingId = number | string

/** The service that reviews what agents hand in about their listings. */
export class Moderation {
  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState
  ) {}

  /** Nothing when that cannot be read. */
  getApplicationStatus = async (listingId: ListingId): Promise<Application | undefined> => {
    const { locale } = this.appStateStore
    return askFor({
      send: () =>
        NetworkService.get<Application>(
          '/applications/verification-status',
          { data: { country: COUNTRY, brand: 'kvo', locale, entityType: 'listing', entityId: listingId } },
          null,
          moderationUrl(locale)
        ),
      log: 'Error while fetching application status'
    })
  }

  /** Nothing when the service has not taken it. */
  createApplication = async (
    { listingId }: { listingId: ListingId },
    onFailure: (error: unknown) => unknown = NOOP
  ): Promise<Application | undefined> => {
    const { locale } = this.appStateStore
    return askFor({
      isCovering: true,
      send: () =>
        NetworkService.post<Application>(
          `/applications?country=${COUNTRY}&brand=kvo&locale=${locale}`,
          { data: { entityType: 'listing', entityId: listingId } },
          null,
          moderationUrl(locale)
        ),
      log: 'Error while creating application',
      onFailure: error => onFailure(error)
    })
  }
}
