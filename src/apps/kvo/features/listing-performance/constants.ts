import { DatePickerCodes, OverviewCards } from '@feature/unified-lpi/enums'
import { COUNTRY, Countries, type Country, type Locale } from '../../base/constants/build'
import type { TextId } from '../../base/texts/Texts'
import type { ChartData } from './chartData'
import {
  type DateRange,
  type ListingPerformanceOverview,
  type ListingPerformanceUpdates,
  type ListingRecord,
  type PriceInsightsRecord,
  ResolutionLevel
} from './records'

export {
  DatePickerCodes,
  FeedbackRating,
  FeedbackType,
  GraphLegends,
  OverviewCards
} from '@feature/unified-lpi/enums'

export const PackageCode = { Standard: 'STANDARD' } as const

/** Date formats. `lpiRequestFormatType` is for requests and the store, the other two are for display. */
export const lpiDateFormatType = 'D MMM'
export const lpiYearFormatType = 'YYYY'
export const lpiRequestFormatType = 'YYYY-MM-DD'

/**
 * Storage keys. `FEEDBACK_DRAFT` is followed by the IDs of the agent and the listing, `FEEDBACK_EXIT_COUNT_KEY_PREFIX`
 * by the agent's ID.
 */
export const FEEDBACK_DRAFT = 'feedback_draft_'
export const FEEDBACK_EXIT_COUNT_KEY_PREFIX = 'feedback_exit_count_'
export const LISTING_RULES = 'listingRules'

interface LpiData {
  selectedCard: OverviewCards
  showDateSelectorModal: boolean
  showOverviewExplainerModal: boolean
  showAdjustPriceModal: boolean
  showConfirmAdjustPriceModal: boolean
  showUpdatingState: boolean
  showFeedbackModal: boolean
  selectedDateInterval: DatePickerCodes
  dateRange: DateRange
  /** The last range that the agent selected in the calendar. */
  lastSelectedDateRange: DateRange
  listingId: string
  selectedListingData: ListingRecord | undefined
}

export const initialLpiData: LpiData = {
  selectedCard: OverviewCards.Impressions,
  showDateSelectorModal: false,
  showOverviewExplainerModal: false,
  showAdjustPriceModal: false,
  showConfirmAdjustPriceModal: false,
  showUpdatingState: false,
  showFeedbackModal: false,
  selectedDateInterval: DatePickerCodes.Past7Days,
  dateRange: {},
  lastSelectedDateRange: {},
  listingId: '',
  selectedListingData: undefined
}

export const initialChartData: ChartData = {
  lineChartData: [],
  scatterChartData: [],
  barChartDataYellow: [],
  barChartDataPurple: [],
  barChartDataZephraPro: [],
  barChartDataGrey: [],
  maxYValue: 0,
  maxXValue: 0,
  chartColor: '',
  scatterChartColor: '',
  isDataAvailable: false
}

export const initialListingPerformanceOverviewResponse: ListingPerformanceOverview = {
  totalImpressions: 0,
  totalViews: 0,
  totalLeads: 0,
  dateRange: { startDate: '', endDate: '' },
  ingestedAt: '',
  trendData: [],
  adProductDates: { zephra: [], zephraPro: [], featured: [], repost: [], promoted: [], boost: [] }
}

export const initialListingPerformanceUpdatesResponse: ListingPerformanceUpdates = {
  listingId: '',
  country: '',
  priceUpdateDates: []
}

export const initialPriceInsightsResponse: PriceInsightsRecord = {
  listingId: '',
  timePeriod: '60 days',
  viewPerformance: '0%',
  impressionPerformance: '0%',
  similarListingCount: 0,
  similarListings: {
    minPrice: 0,
    maxPrice: 0,
    medianPrice: 0,
    similarListingIds: [],
    minPsf: 0,
    maxPsf: 0,
    medianPsf: 0
  },
  createdDate: new Date().toISOString(),
  level: ResolutionLevel.H3Res7
}

export const initialResponseStatus = { error: null as unknown, isSuccess: false, isLoading: false }

/** Initial state of the request that changes a listing's price. */
export const initialStatus = {
  loading: false,
  error: false,
  isSuccess: false,
  /** The minimum price if the new price is too low. For any other error, the ID of its text. */
  minValueError: undefined as string | undefined
}

export const initialFeedbackRating = { rating: undefined as string | undefined, comment: '' }

export interface TourStep {
  title: TextId
  actionText: TextId
}

const titles = ['lpi.tooltip.desc.0', 'lpi.tooltip.desc.1', 'lpi.tooltip.desc.2', 'lpi.tooltip.desc.3'] as const

const tourOf = (length: number): TourStep[] =>
  titles.slice(0, length).map((title, index) => ({
    title,
    actionText: index === length - 1 ? 'price_insights.got_it' : 'common.next'
  }))

/** The steps of the tour, by country and language. */
export const toolTipConfigMap: Record<Country, Partial<Record<Locale, TourStep[]>>> = {
  [Countries.Sg]: { en: tourOf(4) },
  [Countries.My]: { en: tourOf(3) },
  [Countries.Th]: { en: tourOf(3), th: tourOf(3) }
}

export const tourFor = (locale: Locale): TourStep[] => toolTipConfigMap[COUNTRY][locale] ?? []
