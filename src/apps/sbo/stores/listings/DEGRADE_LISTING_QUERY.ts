import { gql, type TypedDocumentNode } from '@apollo/client'
import type { Listing } from './Listing'

type Data = { listings?: { data?: Listing[] | null; pagination?: { total?: number | null } | null } | null }

/** Loads the degraded listings that have the given status. Degraded listings rank last in the search results. */
export const DEGRADE_LISTING_QUERY: TypedDocumentNode<Data, { statusCode: number; limit: number }> = gql`
  query listingsQuery($statusCode: Int, $limit: Int) {
    listings(statusCode: $statusCode, limit: $limit, isDegraded: true) {
      data {
        id
        isAutoUpgrade
        listingProduct { code }
        location {
          level3 { id nanoId text { en_GB } }
          level5 { id nanoId text { en_GB } }
        }
        images { id path url width height isKVOMedia }
      }
      pagination { total }
    }
  }
`
