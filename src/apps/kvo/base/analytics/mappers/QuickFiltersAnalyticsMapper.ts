import type { Sort } from '../../constants/sorting'
import { BaseMapper, eventPayLoadOf } from './BaseMapper'
import { getSortingType } from './getSortingType'
import { statusLabelOf, typeLabelOf } from './labels'

export class QuickFiltersAnalyticsMapper extends BaseMapper {
  map({
    listingStatus,
    listingType,
    page,
    sortOption
  }: {
    listingStatus?: string
    listingType?: string
    /** Listing status that the open page shows, such as "ACT". */
    page?: string
    sortOption?: Sort | null
  }) {
    return eventPayLoadOf({
      'Listing Status': listingStatus && statusLabelOf(listingStatus),
      'Listing Type': listingType && typeLabelOf(listingType),
      Page: page && `${statusLabelOf(page)} Listings`,
      'Sorting Type': sortOption ? getSortingType(sortOption, page) : undefined
    })
  }
}
