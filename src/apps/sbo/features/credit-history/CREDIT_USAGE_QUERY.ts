import { gql, type TypedDocumentNode } from '@apollo/client'
import type { LocalizedText } from '../../base/formats/localize'
import type { Page } from '../../base/requests/usePages'
import type { FiltersState } from './FiltersState'

interface Labelled {
  code?: number | null
  description?: string | null
}

/** An entry in the credit history. */
export interface CreditUsage {
  listingId?: string | number | null
  listingPreviewLink?: string | null
  listingTitle?: LocalizedText | null
  activity?: { title?: string | null; description?: string | null } | null
  channel?: Labelled | null
  cost?: number | null
  creditType?: Labelled | null
  date?: string | null
  product?: Labelled | null
  /** In days. */
  productDuration?: number | null
}

type Variables = FiltersState & { page: string }
type CreditUsageDocument = TypedDocumentNode<{ creditUsage?: Page<CreditUsage> | null }, Variables>

const variables =
  '$listingId: ID, $dateFrom: String, $dateTo: String, $activityGroupCodes: [Int], $creditTypeCode: Int, $page: String'
const search = `
  listingId: $listingId
  dateFrom: $dateFrom
  dateTo: $dateTo
  activityGroupCodes: $activityGroupCodes
  creditTypeCode: $creditTypeCode
  page: $page
`
const fields = `
  listingId
  activity { title description }
  channel { code description }
  cost
  creditType { code description }
  date
  product { code description }
  productDuration
`
const pagination = 'pagination { total nextPageToken limit page }'

export const creditUsageDocuments = {
  plain: gql`
    query creditUsage(${variables}) {
      creditUsage(${search}) {
        data { ${fields} }
        ${pagination}
      }
    }
  ` as CreditUsageDocument,
  withListing: gql`
    query creditUsage(${variables}) {
      creditUsage(${search}) {
        data { ${fields} listingPreviewLink listingTitle { en_GB } }
        ${pagination}
      }
    }
  ` as CreditUsageDocument
}

/**
 * Returns the query for the credit history. `withListing` adds each listing's title and URL, and is only for agents who
 * manage their listings on a web page.
 */
export const CREDIT_USAGE_QUERY = (withListing: boolean): CreditUsageDocument =>
  creditUsageDocuments[withListing ? 'withListing' : 'plain']
