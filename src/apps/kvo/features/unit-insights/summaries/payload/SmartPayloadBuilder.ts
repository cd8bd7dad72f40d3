import { getMonthNames } from '@core/dates/names'
import { InsightType } from '../../../../base/constants/insightType'
import { IntentType } from '../../data/choices'
import type { Aggregation, RentalTransaction, SalesTransaction } from '../../data/records'
import type { UnitInsightsData } from '../../data/UnitInsightsData'
import { primaryAddressOf } from '../../data/useProjectDetails'
import { AiSummaryRequestType, AnalysisFocus, MarketActivityLevel } from '../vocabulary'
import { MarketContextExtractor } from './MarketContextExtractor'
import { PayloadValidator } from './PayloadValidator'
import { PricingDataExtractor } from './PricingDataExtractor'

export interface SummaryContext {
  projectName: string
  /** Missing for a project. */
  unitNumber?: string
  location: string
  contextType?: InsightType
}

type Pricing = ReturnType<typeof PricingDataExtractor.extractPricingData>

/** Data that the AI service needs to write a summary. */
export interface SummaryPayload {
  insight_type: AiSummaryRequestType
  context?: Partial<SummaryContext> & { analysis_focus?: AnalysisFocus; market_activity_level?: MarketActivityLevel }
  pricingData?: Pricing
  marketContext?: object | null
  projectData?: object
  projectHistoricalData?: object
  pastTransactions?: object
  similarTransactions?: object
  filterContext?: object
}

type Enhancer = (payload: SummaryPayload, data: UnitInsightsData) => SummaryPayload
type Transaction = Partial<SalesTransaction & RentalTransaction>

const names = getMonthNames('en', 'short')
const monthText = (month: number, year: number) => `${names[month]} ${year}`

function contractMonth({ contractDate }: Transaction) {
  const date = new Date(contractDate ?? '')
  return Number.isNaN(date.getTime()) ? '' : monthText(date.getUTCMonth(), date.getUTCFullYear())
}

const focusOn =
  (analysis_focus: AnalysisFocus): Enhancer =>
  payload => ({ ...payload, context: { ...payload.context, analysis_focus } })

function historyOf(response?: Aggregation) {
  const months = (response?.overallAggregation.trend?.monthlyTrend ?? []).map(({ month, year, ...figures }) => ({
    date: monthText(month - 1, year),
    ...figures
  }))
  return {
    historicalPsf: months.map(({ date, psf }) => ({ date, psf: Number(psf?.median) })),
    historicalVolume: months.map(({ date, transactionCount }) => ({ date, volume: Number(transactionCount) }))
  }
}

/** Collects the data for each type of summary. */
export const SmartPayloadBuilder = {
  buildPayload(type: AiSummaryRequestType, data: UnitInsightsData, context: SummaryContext): SummaryPayload {
    const blocks =
      context.contextType === InsightType.Project
        ? {
            projectData: SmartPayloadBuilder.extractProjectData(data, context),
            projectHistoricalData: SmartPayloadBuilder.extractProjectHistoricalData(data)
          }
        : {
            pricingData: PricingDataExtractor.extractPricingData(data),
            marketContext: MarketContextExtractor.extractMarketContext(data)
          }
    const payload = { insight_type: type, context: { ...context }, ...blocks }
    return PayloadValidator.cleanPayload(SmartPayloadBuilder.enhancePayloadByInsightType(payload, type, data))
  },

  enhancePayloadByInsightType(payload: SummaryPayload, type: AiSummaryRequestType, data: UnitInsightsData) {
    const enhance = enhancers[type] as Enhancer | undefined
    return enhance ? enhance(payload, data) : { ...payload }
  },

  enhanceOverviewPayload: focusOn(AnalysisFocus.ComprehensiveOverview),
  enhancePastTransactionsPayload: focusOn(AnalysisFocus.TransactionHistory),
  enhanceRecentlyTransactedPayload: focusOn(AnalysisFocus.RecentMarketActivity),
  enhanceProjectTalkingPointsPayload: focusOn(AnalysisFocus.ProjectHighlights),
  enhanceProjectValuationJustificationPayload: focusOn(AnalysisFocus.ValuationAccuracy),

  enhanceValuationPayload(payload: SummaryPayload): SummaryPayload {
    const comparables = payload.pricingData?.valuationInfo?.total_comparables_transactions ?? 0
    return {
      ...payload,
      context: {
        ...payload.context,
        analysis_focus: AnalysisFocus.ValuationAccuracy,
        market_activity_level: SmartPayloadBuilder.categorizeMarketActivity(comparables)
      }
    }
  },

  enhanceProjectRecentlyTransactedPayload(payload: SummaryPayload, data: UnitInsightsData): SummaryPayload {
    const { similarProjects, intentType } = data
    const toTransaction = (node: Transaction) => ({
      transactionDate: contractMonth(node),
      projectName: node.projectName,
      address: [node.buildingNumber, node.streetName].filter(Boolean).join(' ') || undefined,
      flatTypeName: node.flatTypeName,
      streetName: node.streetName,
      propertyType: node.propertyTypeEnum,
      salePricePsf: node.psf,
      saleprice: node.transactedPrice,
      bedrooms: node.bedrooms,
      areaSqft: node.areaSqft,
      bathrooms: intentType === IntentType.Sale ? node.bathrooms : undefined
    })
    return {
      ...SmartPayloadBuilder.addProjectFilterContext(payload, data),
      context: { ...payload.context, analysis_focus: AnalysisFocus.RecentMarketActivity },
      projectHistoricalData: {},
      similarTransactions: similarProjects && { transactions: similarProjects.map(({ node }) => toTransaction(node)) }
    }
  },

  /** Adds the project's own transactions. */
  enhanceProjectPastTransactionsPayload(payload: SummaryPayload, data: UnitInsightsData): SummaryPayload {
    const { tsotData, tsotRentalData, intentType } = data
    const isSale = intentType === IntentType.Sale
    const edges = isSale ? tsotData?.salesTransactionsSG.edges : tsotRentalData?.rentalTransactionsSG.edges
    const transactions = edges?.map(({ node }: { node: Transaction }) => ({
      transactionDate: contractMonth(node),
      transactedPrice: node.transactedPrice,
      areaSqft: node.areaSqft,
      bedrooms: node.bedrooms,
      ...(isSale && { bathrooms: node.bathrooms }),
      ...(intentType === IntentType.Rent && { areaSqftMin: node.areaSqftMin, areaSqftMax: node.areaSqftMax }),
      floorRange: node.floor,
      flatTypeName: node.flatTypeName,
      propertyType: node.propertyTypeEnum ?? ''
    }))
    return {
      ...SmartPayloadBuilder.addProjectFilterContext(payload, data),
      context: { ...payload.context, analysis_focus: AnalysisFocus.TransactionHistory },
      projectHistoricalData: {},
      pastTransactions: transactions && { [isSale ? 'saleTransactions' : 'rentalTransactions']: transactions }
    }
  },

  /** Rates the activity by the number of comparable transactions. */
  categorizeMarketActivity(count: number): MarketActivityLevel {
    if (count >= 20) return MarketActivityLevel.High
    if (count >= 10) return MarketActivityLevel.Moderate
    return count >= 5 ? MarketActivityLevel.Low : MarketActivityLevel.Limited
  },

  extractProjectData({ projectDetails: project }: UnitInsightsData, context: Partial<SummaryContext>) {
    return {
      projectName: context.projectName ?? project?.name ?? '',
      neighborhood: context.location ?? project?.addresses?.[0]?.administrative_levels?.level2?.name,
      completionYear: project?.timeline?.completion_date?.year || undefined,
      tenure: project?.tenure?.name || undefined,
      districtCode: project?.district_code || undefined,
      streetName: primaryAddressOf(project)?.street_name || undefined
    }
  },

  extractProjectHistoricalData: ({ pastTransactionsForAiSummary }: UnitInsightsData) => ({
    sales: historyOf(pastTransactionsForAiSummary.SALES),
    rentals: historyOf(pastTransactionsForAiSummary.RENTALS)
  }),

  addProjectFilterContext(payload: SummaryPayload, data: UnitInsightsData): SummaryPayload {
    const { flatTypeName, saleType, propertyTypeEnum }: Transaction = data.currentProject?.node ?? {}
    const { bed, bath } = data.projectInsightsBedBath ?? {}
    return {
      ...payload,
      filterContext: {
        flatTypeName,
        transactionType: saleType,
        propertyType: propertyTypeEnum || undefined,
        bedrooms: bed ? Number(bed) : undefined,
        bathrooms: bath ? Number(bath) : undefined
      }
    }
  }
}

const enhancers: Record<AiSummaryRequestType, Enhancer> = {
  UNIT_OVERVIEW: SmartPayloadBuilder.enhanceOverviewPayload,
  UNIT_VALUATION_ESTIMATE: SmartPayloadBuilder.enhanceValuationPayload,
  UNIT_PAST_TRANSACTIONS: SmartPayloadBuilder.enhancePastTransactionsPayload,
  UNIT_RECENTLY_TRANSACTED: SmartPayloadBuilder.enhanceRecentlyTransactedPayload,
  PROJECT_TALKING_POINTS: SmartPayloadBuilder.enhanceProjectTalkingPointsPayload,
  PROJECT_VALUATION_JUSTIFICATION: SmartPayloadBuilder.enhanceProjectValuationJustificationPayload,
  PROJECT_RECENTLY_TRANSACTED: SmartPayloadBuilder.enhanceProjectRecentlyTransactedPayload,
  PROJECT_PAST_TRANSACTIONS: SmartPayloadBuilder.enhanceProjectPastTransactionsPayload
}
