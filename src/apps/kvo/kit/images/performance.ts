import { PerformanceStatusCodes } from '../../base/constants/performance'

/** Images that show how a listing performs compared with neighbouring listings, by performance status. */
export const PERFORMANCE_IMAGE: Record<(typeof PerformanceStatusCodes)[keyof typeof PerformanceStatusCodes], number> = {
  [PerformanceStatusCodes.BelowAverage]: require('./pictures/belowAveragePerformance.svg'),
  [PerformanceStatusCodes.Average]: require('./pictures/averagePerformance.svg'),
  [PerformanceStatusCodes.NearLeader]: require('./pictures/almostGoodPerformance.svg'),
  [PerformanceStatusCodes.Leader]: require('./pictures/marketLeaderPerformance.svg')
}
