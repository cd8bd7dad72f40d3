// Don't change the values in this file, because events, requests and storage contain them.

type ValueOf<T> = T[keyof T]

export const LpiAction = {
  LpiLanding: 'lpi_landing',
  PerformanceOverviewImpression: 'performance_overview_impression',
  ViewTrendBreakdownClick: 'view_trend_breakdown_click',
  DatePickerClick: 'date_picker_click',
  DatePickerSelection: 'date_picker_selection',
  MetricClick: 'metric_click',
  GraphHoverFirstInteraction: 'graph_hover_first_interaction',
  GraphClickFirstInteraction: 'graph_click_first_interaction',
  LearnMoreClick: 'learn_more_click',
  LpiPerformanceButtonImpression: 'lpi_performance_button_impression',
  LpiPerformanceButtonClick: 'lpi_performance_button_click'
} as const
export type LpiAction = ValueOf<typeof LpiAction>

export const LpiMarket = { Kvomy: 'kvomy', Sbo: 'sbo' } as const
export type LpiMarket = ValueOf<typeof LpiMarket>

export const LpiDatePickerSelection = {
  Past7Days: 'past_7_days',
  Past30Days: 'past_30_days',
  Past60Days: 'past_60_days',
  Past180Days: 'past_180_days',
  Custom: 'custom'
} as const
export type LpiDatePickerSelection = ValueOf<typeof LpiDatePickerSelection>

export const LpiMetric = { Impressions: 'impressions', Views: 'views', Leads: 'leads' } as const
export type LpiMetric = ValueOf<typeof LpiMetric>

export const OverviewCards = { Impressions: 'impressions', Views: 'views', Leads: 'leads' } as const
export type OverviewCards = ValueOf<typeof OverviewCards>

export const DatePickerCodes = {
  Past180Days: '180',
  Past60Days: '60',
  Past30Days: '30',
  Past7Days: '7',
  /** The agent has chosen "custom", but hasn't selected the range yet. */
  Custom: 'custom',
  /** The agent has selected a custom range. */
  Selected: 'selected'
} as const
export type DatePickerCodes = ValueOf<typeof DatePickerCodes>

export const GraphLegends = {
  Zephra: 'zephra',
  ZephraPro: 'zephraPro',
  Repost: 'repost',
  Promoted: 'promoted',
  Boost: 'boost',
  Plumora: 'plumora',
  PriceChanged: 'priceChanged',
  ZephraBoostRepost: 'zephraBoostRepost'
} as const
export type GraphLegends = ValueOf<typeof GraphLegends>

export const FeedbackRating = { Positive: 'positive', Negative: 'negative' } as const
export type FeedbackRating = ValueOf<typeof FeedbackRating>

export const FeedbackType = { Like: 'LIKE', Dislike: 'DISLIKE' } as const
export type FeedbackType = ValueOf<typeof FeedbackType>

export const FeedbackProduct = { Lpi: 'LPI' } as const
export type FeedbackProduct = ValueOf<typeof FeedbackProduct>

export const CountryCode = { Thailand: 'th' } as const

export const SupportedLocales = { En: 'en', Th: 'th' } as const
export type SupportedLocales = ValueOf<typeof SupportedLocales>
