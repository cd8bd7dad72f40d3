import { transient } from '@core/container/container'
import { buildProfileId } from '@core/environment/EnvModule'
import { AuthTokenRecord } from '@core/network/AuthTokenRecord'
import { createAgentCheck } from '@core/network/createAgentCheck'
import { downloadFile } from '@core/network/downloadFile'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { type Result, success } from '@core/results/Result'
import type { BuildProfile } from '@platform/BuildProfile'
import { shareFile } from '@platform/shareFile'
import { ListingOverviewApi } from '@service/agent-insights/ListingOverviewApi'
import type { ListingPerformancePage } from '@service/agent-insights/ListingPerformance'
import { brandOf, regionOf } from '@service/defaults'
import { AutocompleteApi } from '@service/sf2/AutocompleteApi'
import { type LocationSuggestion, SuggestionObjectType, transformApiResponse } from '@service/sf2/LocationSuggestion'
import { defer, map, type Observable } from 'rxjs'
import { type ListingsPageQuery, type ListingsQuery, toExportListingsRequest, toFetchListingsRequest } from './requests'

/** The kinds of places to search for, in the service's format. */
const PERFORMANCE_REPORT_OBJECT_TYPES = [
  SuggestionObjectType.District,
  SuggestionObjectType.Region,
  SuggestionObjectType.Property
].join()

/** A single request. Failures aren't reported, because the screen shows them. */
abstract class Request<Args extends unknown[], T> extends ObservableUseCase<Args, T> {
  protected abstract ask(...args: Args): Promise<T>

  execute(...args: Args): Observable<Result<T>> {
    return defer(() => this.ask(...args)).pipe(map(response => success(response)))
  }

  onException() {}
}

@transient(ListingOverviewApi, buildProfileId)
export class FetchListingsUseCase extends Request<[ListingsPageQuery], ListingPerformancePage> {
  constructor(
    private api: ListingOverviewApi,
    private profile: BuildProfile
  ) {
    super()
  }

  protected ask(query: ListingsPageQuery) {
    return this.api.fetchListings(query.agentId, toFetchListingsRequest(query, this.profile))
  }
}

/** Downloads the listings as a file, and opens the share sheet. */
@transient(ListingOverviewApi, buildProfileId, AuthTokenRecord)
export class ExportListingsUseCase extends Request<[ListingsQuery], void> {
  constructor(
    private api: ListingOverviewApi,
    private profile: BuildProfile,
    private signIn: AuthTokenRecord
  ) {
    super()
  }

  protected async ask(query: ListingsQuery) {
    const isSameAgent = createAgentCheck(this.signIn)
    const response = await this.api.exportListings(query.agentId, toExportListingsRequest(query, this.profile))
    if (!response?.downloadUrl) throw new Error('The export has no address')
    const file = await downloadFile(response.downloadUrl, 'listing_overview', 'csv', isSameAgent)
    // The agent has the file, even if sharing fails.
    await shareFile(file).catch(() => undefined)
  }
}

/** Page size of the location search. */
export const suggestionsPerPage = 20

@transient(AutocompleteApi, buildProfileId)
export class SearchLocationsUseCase extends Request<[{ query: string; page: number }], LocationSuggestion[]> {
  constructor(
    private api: AutocompleteApi,
    private profile: BuildProfile
  ) {
    super()
  }

  protected async ask({ query, page }: { query: string; page: number }) {
    const region = regionOf(this.profile).toUpperCase()
    const objectType = PERFORMANCE_REPORT_OBJECT_TYPES
    return transformApiResponse(await this.api.search({ region, query, page, limit: suggestionsPerPage, objectType }))
  }
}

export const FeedbackValue = { Up: 'thumbsUp', Down: 'thumbsDown' } as const
export type FeedbackValue = (typeof FeedbackValue)[keyof typeof FeedbackValue]

interface Feedback {
  agentId: string
  locale: string
  value: FeedbackValue
  comment: string
}

export const toFeedbackType = (value: string) => (value === FeedbackValue.Up ? 'LIKE' : 'DISLIKE')

@transient(ListingOverviewApi, buildProfileId)
export class SubmitFeedbackUseCase extends Request<[Feedback], void> {
  constructor(
    private api: ListingOverviewApi,
    private profile: BuildProfile
  ) {
    super()
  }

  protected async ask({ agentId, locale, value, comment }: Feedback) {
    await this.api.submitFeedback(regionOf(this.profile), locale, {
      agentId,
      feedbackType: toFeedbackType(value),
      product: 'LPI',
      module: 'ALL_LISTINGS_OVERVIEW',
      comment,
      inputData: { marketplace: brandOf(this.profile) }
    })
  }
}
