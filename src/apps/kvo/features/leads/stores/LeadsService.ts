import { dayjs } from '@core/dates/dayjs'
import type { LeadLabel } from '@service/lead-management/LeadRecord'
import { observable } from 'mobx'
import {
  type FilterCategory,
  INITIAL_FILTER_DATA,
  type LeadCtaClickSource,
  type LeadFilterState
} from '../../../base/constants/leads'
import { type FormatMessage, idAsText } from '../../../base/contexts/useLocalize'
import { forget } from '../../../base/network/ask'
import type { AppState } from '../../../stores/AppState'
import type { Auth } from '../../../stores/auth/Auth'
import type { Features } from '../../../stores/Features'
import { observeAll } from '../../../stores/observeAll'
import { totalFilterCount } from '../model/filterHelpers'
import { findAndUpdateLeadItem, type LeadSection, mergeDataWithSections } from '../model/sections'
import {
  fetchLeads,
  fetchMoreLeads,
  getLeadsCriteriaParams,
  initialPagination,
  refreshLeads,
  tryAgain
} from './fetchLeads'
import { INITIAL_FETCH_INFO } from './fetchState'
import { LeadMarks } from './LeadMarks'
import { LeadSearch } from './LeadSearch'
import { createLead, markAsContacted, markAsRead, reportContacts } from './leadActions'
import { checkIfAgentHasSellerLeads, fetchLeadCount } from './leadCounts'
import { leadQuery } from './leadQuery'
import { leadRequests } from './leadRequests'
import {
  getListingLeads,
  leaveSearch,
  narrow,
  selectedSearchSuggestion,
  setFilters,
  setQuickFilters
} from './narrowLeads'
import { updateNewest } from './updateNewest'

/**
 * Who has asked the agent for what: the list with its filters and search, and the counts. What loads and changes them
 * stands in files of its own.
 */
export class LeadsService extends LeadSearch {
  data: LeadSection[] = []
  filters: LeadFilterState = INITIAL_FILTER_DATA
  paginationInfo = initialPagination
  messageReminderDismissedAt: number | null = null
  isRefreshing = false
  isFetchMore = false
  /** The two counts that follow are known. */
  isCounted = false
  unreadLeadCount = 0
  totalLeads = 0
  fetchInfo = INITIAL_FETCH_INFO
  /** The last load of the list has failed. `fetchInfo` also tells of other requests. */
  hasLoadFailed = false
  isDeeplink = false
  hasSellerLeads = false
  onBoardingStep = 0
  initialLoaded = false
  /** The agent has changed filters or the search, and the new list is on its way. */
  appliedFilter = false
  /** The agent wants to try again: whoever shows the list has to fetch it. */
  isRetryDue = false
  formatMessage: FormatMessage = idAsText

  isListLoading = false
  countAskedAt = 0
  /** The day for which the list was put together. */
  private day = ''

  readonly marks = new LeadMarks()
  /** Contacts that the service could not be told of yet. */
  readonly unreported = new Map<string, [cta: string, source: LeadCtaClickSource]>()

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState,
    readonly features: Features,
    private readonly canDownload: () => boolean = () => false
  ) {
    super(leadRequests(authStore, appStateStore))
    observeAll<LeadsService>(this, { formatMessage: observable.ref })
  }

  getLeadsCriteriaParams = getLeadsCriteriaParams.bind(this)
  fetchLeads = fetchLeads.bind(this)
  tryAgain = tryAgain.bind(this)
  fetchMoreLeads = fetchMoreLeads.bind(this)
  refreshLeads = refreshLeads.bind(this)
  updateNewest = updateNewest.bind(this)

  setQuickFilters = setQuickFilters.bind(this)
  setFilters = setFilters.bind(this)
  narrow = narrow.bind(this)
  leaveSearch = leaveSearch.bind(this)
  getListingLeads = getListingLeads.bind(this)
  selectedSearchSuggestion = selectedSearchSuggestion.bind(this)

  markAsContacted = markAsContacted.bind(this)
  reportContacts = reportContacts.bind(this)
  markAsRead = markAsRead.bind(this)
  createLead = createLead.bind(this)

  fetchLeadCount = fetchLeadCount.bind(this)
  checkIfAgentHasSellerLeads = checkIfAgentHasSellerLeads.bind(this)

  get totalFilterCount(): number {
    return totalFilterCount(this.filters)
  }

  /** The agent has no leads at all. */
  get isEmptyData(): boolean {
    const { loaded, error } = this.fetchInfo
    return loaded && !error && this.data.length === 0 && this.totalFilterCount === 0 && !this.isSearched
  }

  get isLDMDownloadEnabled(): boolean {
    return this.canDownload()
  }

  /** Another page may follow. An answer without further leads was the last one. */
  get hasMore(): boolean {
    return Boolean(this.paginationInfo.updatedBefore)
  }

  /** The agent has asked for a new list, and looks at the old one, since the new one could not be loaded. */
  get isBehind(): boolean {
    return this.hasLoadFailed && this.paginationInfo === initialPagination
  }

  getFilterValue = (category: FilterCategory): string | undefined => this.filters[category].join(',') || undefined

  getFilterParams() {
    return leadQuery(this.getFilterValue)
  }

  resetFilters() {
    this.filters = INITIAL_FILTER_DATA
  }

  /** Changes a lead where the list shows it. */
  updateLead(leadId: string, changes: { isContacted?: boolean; isRead?: boolean; labels?: LeadLabel[] }) {
    const { isContacted, isRead, labels } = changes
    this.data = findAndUpdateLeadItem(leadId, this.data, isContacted, isRead, labels) ?? this.data
  }

  /** The titles of the list's sections follow the language. After a night, each card is drawn anew, now with its day. */
  setFormatMessage(formatMessage: FormatMessage) {
    this.formatMessage = formatMessage
    const today = dayjs().format('YYYY-MM-DD')
    if (today !== this.day) this.data = this.data.map(each => ({ ...each, data: each.data.map(lead => ({ ...lead })) }))
    this.day = today
    this.data = mergeDataWithSections(this.data, [], formatMessage)
  }

  clear() {
    forget(this)
    this.isListLoading = false
    this.countAskedAt = 0
    this.marks.clear()
    this.unreported.clear()
    this.data = []
    this.paginationInfo = initialPagination
    this.fetchInfo = INITIAL_FETCH_INFO
    this.messageReminderDismissedAt = null
    this.unreadLeadCount = this.totalLeads = this.onBoardingStep = 0
    this.isRefreshing = this.isFetchMore = this.isRetryDue = this.hasLoadFailed = false
    this.isDeeplink = this.hasSellerLeads = this.initialLoaded = this.appliedFilter = this.isCounted = false
    this.resetFilters()
    this.clearSearch()
  }
}
