import type { referenceData } from '../../base/codes/referenceData'
import type { ErrorListParams } from './bulk/ErrorList'
import type { FilterParams } from './filter/ListingsFilter'
import type { SearchPlace } from './search/SearchPlace'

export interface ListingsRoutes {
  /** Each parameter is applied to the list once, and then removed from the route. */
  Listings:
    | {
        status?: keyof typeof referenceData.statusCodes
        /** Place or text to search for, set by the screen that opens the listings. */
        searchParams?: SearchPlace | null
        searchText?: string
        isSpecialistSearch?: boolean
      }
    | undefined
  Filter: FilterParams
  ErrorList: ErrorListParams
}
