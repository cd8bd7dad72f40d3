import type { referenceData } from '../../base/codes/referenceData'
import type { ErrorListParams } from './bulk/ErrorList'
import type { FilterParams } from './filter/ListingsFilter'
import type { SearchPlace } from './search/SearchPlace'

export interface ListingsRoutes {
  /** Each parameter applies once, and is then removed from the route. */
  Listings:
    | {
        status?: keyof typeof referenceData.statusCodes
        /** Search from another screen. */
        searchParams?: SearchPlace | null
        searchText?: string
        isSpecialistSearch?: boolean
      }
    | undefined
  Filter: FilterParams
  ErrorList: ErrorListParams
}
