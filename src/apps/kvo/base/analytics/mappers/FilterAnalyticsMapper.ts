import { ListingStatusCodes } from '../../constants/listings'
import { BaseMapper, eventPayLoadOf } from './BaseMapper'
import { COMMERCIAL, filterLabelOf, RESIDENTIAL } from './labels'

/** A filter of "My listings". */
interface MappedFilter {
  id: string
  /** Indexes of the selected options. Empty or [-1] if there are none. */
  selections: readonly number[]
  options: readonly { 'filter-code': string }[]
}
type Filters = readonly MappedFilter[]

const names: Partial<Record<string, string>> = {
  listing_status_filter: 'Listing Status',
  listing_type_filter: 'Listing Type',
  market_type_filter: 'Property Type',
  adproducts_filter: 'Premium Features',
  repost_filter: 'Last Reposted',
  performance_filter: 'Listing Performance'
}

const codesOf = ({ id, selections, options }: MappedFilter): string[] =>
  selections
    .flatMap(index => options[index]?.['filter-code'] ?? [])
    .map(code => (id === 'listing_type_filter' ? code.toLowerCase() : code))

/** Returns the analytics labels of the selected options, separated by commas, or undefined if there are none. */
export function getSelectedAnalyticsKeyFromFilter(filter: MappedFilter): string | undefined {
  const codes = codesOf(filter)
  return codes.length > 0 ? codes.map(filterLabelOf).join(',') : undefined
}

export class FilterAnalyticsMapper extends BaseMapper {
  map({ previousFilter, currentFilter }: { previousFilter: Filters; currentFilter: Filters }) {
    const labelsOf = (filterId: string) => {
      const filter = currentFilter.find(({ id }) => id === filterId)
      return filter && getSelectedAnalyticsKeyFromFilter(filter)
    }
    const previousStatus = previousFilter.find(({ id }) => id === 'listing_status_filter')
    const [status = ListingStatusCodes.Active] = previousStatus ? codesOf(previousStatus) : []
    const selectedLabels = currentFilter.flatMap(filter => {
      const name = names[filter.id]
      return name ? [[name, getSelectedAnalyticsKeyFromFilter(filter)] as const] : []
    })
    const markets = labelsOf('market_type_filter') ?? ''
    return eventPayLoadOf({
      Page: `${filterLabelOf(status)} Listings`,
      ...Object.fromEntries(selectedLabels),
      [RESIDENTIAL]: markets.includes(RESIDENTIAL) ? labelsOf('residential_property_type_filter') : undefined,
      [COMMERCIAL]: markets.includes(COMMERCIAL) ? labelsOf('commercial_property_type_filter') : undefined
    })
  }
}
