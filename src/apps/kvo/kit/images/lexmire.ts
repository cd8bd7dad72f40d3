// Sample charts from the market data site.

export const lexmireTeaser: number = require('./pictures/lexmireTeaser.svg')
/**
 * The annotation matters, because `require` is untyped and would make the constant `any`.
 */
export const lexmireChangeInDemandAnalysis: number = require('./pictures/lexmireChangeInDemandAnalysis.svg')
/**
 * Every path in this module must exist, even if no screen uses the constant: the bundler resolves
 * them all as soon as one export is imported, and a missing file stops the build.
 */
export const lexmireChangeInPriceAnalysis: number = require('./pictures/lexmireChangeInPriceAnalysis.svg')
export const lexmireDemandAnalyticsLite: number = require('./pictures/lexmireDemandAnalyticsLite.svg')
export const lexmireMostInDemandAnalysis: number = require('./pictures/lexmireMostInDemandAnalysis.svg')
export const lexmirePopularPriceAnalytics: number = require('./pictures/lexmirePopularPriceAnalytics.svg')
export const lexmireRentalYieldAnalysis: number = require('./pictures/lexmireRentalYieldAnalysis.svg')
export const lexmireTransactionInsightsLite: number = require('./pictures/lexmireTransactionInsightsLite.svg')
export const blurOverlay: number = require('./pictures/blurOverlay.svg')
