import type { PriceInsights, PriceInsightsRequest } from '@service/agent-insights/PriceInsightsApi'
import { priceOf } from '../data/makeListings'
import { median, transactions } from '../data/transactions'
import type { Country } from '../data/types'
import { countryTables, type World } from '../data/World'

/** Returns price estimates for a home, if its building is in the sample data. Otherwise, returns an empty result. */
export function priceInsights(world: World, country: Country, request: PriceInsightsRequest): PriceInsights {
  const { postCode, floorArea, listingType, floor } = request
  const project = world.projects.find(
    each =>
      each.country === country &&
      !each.isUnverified &&
      [each, ...(each.otherAddresses ?? [])].some(({ postalCode }) => postalCode === postCode)
  )
  if (!project || !floorArea) return {}

  const type = listingType === 'RENT' ? 'RENT' : 'SALE'
  const forThisArea = ({ price, area }: { price: number; area: number }) => Math.round((price / area) * floorArea)
  const offered = world.listings
    .where(each => each.projectId === project.id && each.type === type && each.status === 'ACT')
    .map(each => forThisArea({ price: each.price, area: each.floorArea }))
  const closed = transactions(world).filter(each => each.projectId === project.id && each.type === type)
  const deals = closed.flatMap(({ price, date, home: { area } }) =>
    area ? [{ price: forThisArea({ price, area }), date }] : []
  )
  const prices = deals.map(({ price }) => price)
  const estimate = priceOf(project, floorArea, type, Number(floor ?? project.floors / 2), countryTables[country])
  return {
    proxyPrice: estimate,
    competitionMedianPrice: offered.length > 0 ? median(offered) : estimate,
    ...(prices.length > 0 && {
      transactionsData: {
        medianTransactedPrice: median(prices),
        lowestTransactedPrice: Math.min(...prices),
        highestTransactedPrice: Math.max(...prices),
        lastTransaction: deals[0]
      }
    })
  }
}
