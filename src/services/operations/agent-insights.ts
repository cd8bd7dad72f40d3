import { ListingOverviewApi } from '../agent-insights/ListingOverviewApi'
import { PriceInsightsApi } from '../agent-insights/PriceInsightsApi'
import { QuarloBrand } from '../agent-insights/QuarloBrand'
import { QuarloFeedbackApi } from '../agent-insights/QuarloFeedbackApi'
import { QuarloReportApi } from '../agent-insights/QuarloReportApi'
import { QuarloTrendingProjectsApi } from '../agent-insights/QuarloTrendingProjectsApi'
import type { DescribeOperations } from './Operations'

export const agentInsights: DescribeOperations = ({ get, region, brand, agentId, postalCode }) => {
  const overview = get(ListingOverviewApi)
  const id = String(agentId)
  const home = { floorArea: 1000, listingType: 'SALE', postCode: postalCode, propertyType: 'CONDO', unit: '07' }
  const filters = { agentId: id, locale: 'en', region, sortBy: 'views', sortOrder: 'desc' }
  const opinion = {
    agentId: id,
    feedbackType: 'LIKE' as const,
    product: 'LPI',
    module: 'ALL_LISTINGS_OVERVIEW',
    comment: 'Just what I need',
    inputData: { marketplace: brand }
  }
  const report = { agentId, projectId: 7 }
  return {
    address: 'agent-insights',
    query: { region },
    operations: [
      [() => get(PriceInsightsApi).getPriceInsights(home), 'POST price-insights', home],
      [
        () =>
          overview.fetchListings(id, {
            ...filters,
            listingStatus: 'COMP,DEL,EXP',
            page: 1,
            limit: 20,
            getCoverImage: true,
            searchQuery: undefined
          }),
        `GET v1/agents/${id}/listings/performance?agentId=${id}&locale=en&region=${region}&sortBy=views&sortOrder=desc&listingStatus=COMP,DEL,EXP&page=1&limit=20&getCoverImage=true`
      ],
      [
        () => overview.exportListings(id, { ...filters, rangeFilter: '7d' }),
        `POST v1/agents/${id}/listings/performance/export?agentId=${id}&locale=en&region=${region}&sortBy=views&sortOrder=desc&rangeFilter=7d`,
        {}
      ],
      [
        () => overview.submitFeedback(region.toUpperCase(), 'en', opinion),
        `POST v2/feedback?region=${region}&locale=en`,
        opinion
      ],
      [
        () => get(QuarloFeedbackApi).submitFeedback(agentId, { comment: 'Clear' }),
        `POST v1/quarlo/${id}/feedback?agentId=${id}`,
        { comment: 'Clear' }
      ],
      [() => get(QuarloReportApi).generateReport(report), `POST v1/quarlo/${id}/report?agentId=${id}`, report],
      [
        () =>
          get(QuarloTrendingProjectsApi).getTrendingProjects({
            agentId,
            brand: QuarloBrand.Sbo,
            sector: 'residential',
            limit: 5,
            transactionType: 'sale',
            startDate: '2024-01-01',
            endDate: '2024-12-31'
          }),
        `GET v1/quarlo/${id}/trending-projects?agentId=${id}&brand=sbo&sector=residential&limit=5&transactionType=sale&startDate=2024-01-01&endDate=2024-12-31`
      ]
    ]
  }
}
