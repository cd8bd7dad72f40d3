import { moderationUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { NOOP } from '../../base/constants/common'
import { NetworkService } from '../../base/network/NetworkService'
import { fetchResult } from '../../base/network/runRequest'
import type { AppState } from '../AppState'
import type { Auth } from '../auth/Auth'

/** An agent's request to have a listing verified. */
export interface Application {
  id?: number
  /** For example "eligible", "pending" or "verified". */
  status: string
  expiryDate?: string
  /** Criteria that the listing doesn't meet, if its verification was rejected. */
  missingCriteria?: string[]
  moderatorComments?: string[]
}

type ListingId = number | string

/** Verification of listings by moderators. */
export class Moderation {
  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState
  ) {}

  /** Loads the status of a listing's verification. Resolves to undefined on failure. */
  getApplicationStatus = async (listingId: ListingId): Promise<Application | undefined> => {
    const { locale } = this.appStateStore
    return fetchResult({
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

  /** Applies for a listing's verification. Resolves to undefined if the service hasn't accepted the application. */
  createApplication = async (
    { listingId }: { listingId: ListingId },
    onFailure: (error: unknown) => unknown = NOOP
  ): Promise<Application | undefined> => {
    const { locale } = this.appStateStore
    return fetchResult({
      showsLoader: true,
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
