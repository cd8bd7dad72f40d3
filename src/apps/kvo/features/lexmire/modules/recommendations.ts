import {
  lexmireChangeInDemandAnalysis,
  lexmireChangeInPriceAnalysis,
  lexmireDemandAnalyticsLite,
  lexmireMostInDemandAnalysis,
  lexmirePopularPriceAnalytics,
  lexmireRentalYieldAnalysis,
  lexmireTransactionInsightsLite
} from '../../../kit/images/lexmire'

export interface RecommendedModule {
  id: number
  title: string
  thumbnailUrl: number
  description: string
  /** ID of the module's video in the sandbox. Releases have their own videos (`lexmireVideos` in the settings). */
  videoId: string
  /** Singapore dollars per month. */
  value: string
}

/** Modules to recommend. The hub shows the first ones that the agent doesn't have. */
export const RECOMMENDED_MODULES: RecommendedModule[] = [
  {
    id: 1,
    title: 'Most in Demand Analysis',
    thumbnailUrl: lexmireMostInDemandAnalysis,
    description: 'Identify projects and it’s sizes that are popular and low in competition.',
    videoId: 'H0lFL_vkDK4',
    value: '24.16'
  },
  {
    id: 2,
    title: 'Rental Yield Analysis',
    thumbnailUrl: lexmireRentalYieldAnalysis,
    description:
      'Explore high rental yield projects and its sizes base on property seekers preferred rental and sale prices.',
    videoId: 'RentalYield',
    value: '24.16'
  },
  {
    id: 3,
    title: 'Transaction Insights',
    thumbnailUrl: lexmireTransactionInsightsLite,
    description:
      'Discover the latest property transactions and price trends to gain a deeper understanding of market trends.',
    videoId: 'Transaction',
    value: '64.16'
  },
  {
    id: 4,
    title: 'Popular Price Analytics',
    thumbnailUrl: lexmirePopularPriceAnalytics,
    description:
      'Construct sales conversation and strategise listing priority by accessing the most accurate prefered pricing of a project and size.',
    videoId: 'PopularCost',
    value: '52.50'
  },
  {
    id: 5,
    title: 'Demand Analytics Lite',
    thumbnailUrl: lexmireDemandAnalyticsLite,
    description:
      'Gain proprietary data of the latest property seekers preference. Analyse market trend, pricing, preference flexibility to be the expert of the market.',
    videoId: 'DemandLite_',
    value: '84.16'
  },
  {
    id: 6,
    title: 'Change in Demand Analysis',
    thumbnailUrl: lexmireChangeInDemandAnalysis,
    description: 'Distinguish projects with significant shifts in popularity to spot emerging demand trends.',
    videoId: 'DemandShift',
    value: '24.16'
  },
  {
    id: 7,
    title: 'Change in Price Analysis',
    thumbnailUrl: lexmireChangeInPriceAnalysis,
    description:
      'Highlight projects with recent changes in prices for sale and for rent to reevaluate its capital appreciation and rental yield potential.',
    videoId: 'PriceChange',
    value: '24.16'
  }
]
