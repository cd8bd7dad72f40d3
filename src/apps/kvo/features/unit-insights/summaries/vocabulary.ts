import { Module } from '../../../kit/hooks/useFeedbackSubmission'

/** Types of summaries. The feature flags that enable them have the same names. */
export const AiSummaryRequestType = {
  UnitOverview: 'UNIT_OVERVIEW',
  UnitValuationEstimate: 'UNIT_VALUATION_ESTIMATE',
  UnitPastTransactions: 'UNIT_PAST_TRANSACTIONS',
  UnitRecentlyTransacted: 'UNIT_RECENTLY_TRANSACTED',
  ProjectTalkingPoints: 'PROJECT_TALKING_POINTS',
  ProjectValuationJustification: 'PROJECT_VALUATION_JUSTIFICATION',
  ProjectRecentlyTransacted: 'PROJECT_RECENTLY_TRANSACTED',
  ProjectPastTransactions: 'PROJECT_PAST_TRANSACTIONS'
} as const
export type AiSummaryRequestType = (typeof AiSummaryRequestType)[keyof typeof AiSummaryRequestType]

/** Type of the summary on each card. */
export const ModuleToAiSummaryRequestTypeMap: Record<Module, AiSummaryRequestType> = {
  [Module.UnitHighlights]: AiSummaryRequestType.UnitOverview,
  [Module.UnitValuationEstimate]: AiSummaryRequestType.UnitValuationEstimate,
  [Module.UnitPastTransactions]: AiSummaryRequestType.UnitPastTransactions,
  [Module.UnitSimilarTransactions]: AiSummaryRequestType.UnitRecentlyTransacted,
  [Module.ProjectHighlights]: AiSummaryRequestType.ProjectTalkingPoints,
  [Module.ProjectValuationEstimate]: AiSummaryRequestType.ProjectValuationJustification,
  [Module.ProjectPastTransactions]: AiSummaryRequestType.ProjectPastTransactions,
  [Module.ProjectSimilarTransactions]: AiSummaryRequestType.ProjectRecentlyTransacted
}

export const AiSummaryStreamEventType = {
  StreamStart: 'stream_start',
  InsightStart: 'insight_start',
  InsightChunk: 'insight_chunk',
  InsightComplete: 'insight_complete',
  StreamComplete: 'stream_complete',
  Error: 'error'
} as const

export const AnalysisFocus = {
  ComprehensiveOverview: 'comprehensive_overview',
  ValuationAccuracy: 'valuation_accuracy',
  TransactionHistory: 'transaction_history',
  RecentMarketActivity: 'recent_market_activity',
  ProjectHighlights: 'project_highlights'
} as const
export type AnalysisFocus = (typeof AnalysisFocus)[keyof typeof AnalysisFocus]

export const MarketActivityLevel = { High: 'high', Moderate: 'moderate', Low: 'low', Limited: 'limited' } as const
export type MarketActivityLevel = (typeof MarketActivityLevel)[keyof typeof MarketActivityLevel]

export const PropertyType = { Condo: 'CONDO', Landed: 'LANDED', Hdb: 'HDB' } as const
export const PropertyMarket = { Residential: 'RESIDENTIAL' } as const
export const TransactionType = { Sales: 'sales' } as const
