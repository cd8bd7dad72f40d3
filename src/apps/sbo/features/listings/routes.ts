import type { referenceData } from '../../base/codes/referenceData'
import type { ErrorListParams } from './bulk/ErrorList'
import type { FilterParams } from './filter/ListingsFilter'
import type { SearchPlace } from './search/SearchPlace'

export interface ListingsRoutes {
  /** Each member is taken once, and leaves the route. */
  Listings:
    | {
        status?: keyof typeof referenceData.statusCodes
        /** What another screen has looked for. */
        searchParams?: SearchPlace | null
        searchText?: string
        isSpecialistSearch?: boolean
      }
    | undefined
  Filter: FilterParams
  ErrorList: ErrorListParams
}
