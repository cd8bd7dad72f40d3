import { InsightType } from '../../../base/constants/insightType'
import { PropertyTypeGroup } from '../../../base/constants/transactions'
import { IntentType } from '../data/choices'
import type { ProjectHome } from '../data/records'
import type { Piece, UnitInsightsData } from '../data/UnitInsightsData'
import type { useUnitDetails } from '../data/useUnitDetails'
import { SmartPayloadBuilder, type SummaryContext, type SummaryPayload } from './payload/SmartPayloadBuilder'
import { AiSummaryRequestType, PropertyMarket, PropertyType, TransactionType } from './vocabulary'

type Unit = ReturnType<typeof useUnitDetails>
type Block = Exclude<keyof SummaryPayload, 'insight_type' | 'context'>

export interface SummaryRequest {
  insightTypes: readonly AiSummaryRequestType[]
  context: SummaryContext & Record<string, unknown>
}

const unitBlocks: Block[] = ['pricingData', 'marketContext']
const projectBlocks: Block[] = [
  'projectData',
  'projectHistoricalData',
  'pastTransactions',
  'similarTransactions',
  'filterContext'
]
const propertyTypes: Record<string, string | undefined> = {
  [PropertyTypeGroup.Hdb]: PropertyType.Hdb,
  [PropertyTypeGroup.Condo]: PropertyType.Condo,
  [PropertyTypeGroup.Landed]: PropertyType.Landed
}

/**
 * Returns whether there were any transactions. Checks the numbers, because the service also lists months with 0
 * transactions.
 */
const hasHistory = ({ salesForAiSummary, rentalsForAiSummary }: UnitInsightsData) =>
  [salesForAiSummary, rentalsForAiSummary].some(response =>
    response?.overallAggregation.trend?.monthlyTrend?.some(({ transactionCount }) => transactionCount > 0)
  )

const isUnitType = (type: AiSummaryRequestType) => type.startsWith('UNIT_')

/** Returns a unit number, such as "88 #15-06". For HDB, it contains the range of floors. */
function getUnitNumber({ block, floor, stack, storey }: Partial<ProjectHome> = {}) {
  const place = floor && stack ? `#${floor}-${stack}` : (storey ?? floor)
  return [block, place].filter(Boolean).join(' ') || 'Unknown Unit'
}

/** Returns which data has to be loaded for a summary. */
export function piecesOf(type: AiSummaryRequestType, { intentType }: UnitInsightsData): Piece[] {
  const transactions = intentType === IntentType.Sale ? 'tsotData' : 'tsotRentalData'
  const medians: Piece[] = ['salesForAiSummary', 'rentalsForAiSummary']
  if (isUnitType(type)) return ['tsotData', transactions, ...medians, 'unitValuationEstimates', 'similarListings']
  if (type === AiSummaryRequestType.ProjectTalkingPoints) return medians
  if (type === AiSummaryRequestType.ProjectRecentlyTransacted) return ['currentProject', 'similarProjects']
  return type === AiSummaryRequestType.ProjectPastTransactions ? ['currentProject', transactions] : []
}

/** Returns the request for summaries, or undefined if there isn't enough data for them. */
export function summaryRequestFor(
  types: readonly AiSummaryRequestType[],
  data: UnitInsightsData,
  unit: Unit
): SummaryRequest | undefined {
  const { insightType, projectDetails, unitDetails, intentType, currentProject, projectInsightsBedBath } = data
  const [first] = types
  const projectName = projectDetails?.name?.trim()
  if (!first || !projectName) return undefined
  const isUnit = insightType === InsightType.Unit
  const summaryContext: SummaryContext = {
    projectName,
    ...(isUnit && { unitNumber: getUnitNumber(unitDetails) }),
    location: (unit.planningArea || unit.neighborhood || 'Singapore').trim(),
    contextType: insightType
  }
  const payload = SmartPayloadBuilder.buildPayload(first, data, summaryContext)
  const blocks = (isUnit ? unitBlocks : projectBlocks).filter(name => payload[name] !== undefined)
  const has = (...names: Block[]) => names.every(name => blocks.includes(name))

  const hasDataFor = (type: AiSummaryRequestType) => {
    if (isUnit) return isUnitType(type) && Boolean(unit.areaSqft) && Number(unit.bedrooms) > 0 && has(...unitBlocks)
    if (type === AiSummaryRequestType.ProjectTalkingPoints) return hasHistory(data) && has('projectHistoricalData')
    if (type === AiSummaryRequestType.ProjectRecentlyTransacted)
      return Boolean(currentProject && projectInsightsBedBath) && has('similarTransactions', 'filterContext')
    return type === AiSummaryRequestType.ProjectPastTransactions && has('pastTransactions', 'filterContext')
  }
  if (!types.every(hasDataFor)) return undefined
  return {
    insightTypes: types,
    context: {
      ...summaryContext,
      propertyType: propertyTypes[projectDetails?.property_type_group ?? ''],
      propertyMarket: PropertyMarket.Residential,
      ...(intentType === IntentType.Sale && { transactionType: TransactionType.Sales }),
      ...Object.fromEntries(blocks.map(name => [name, payload[name]]))
    }
  }
}
