import { gql, type TypedDocumentNode } from '@apollo/client'

interface Percentage {
  /** Difference from the average, such as "-25%". */
  text?: string | null
  isPositive?: boolean | null
}

interface Comparison {
  district?: number | null
  estate?: number | null
  self?: number | null
  districtPercentage?: Percentage | null
  estatePercentage?: Percentage | null
}

interface Data {
  marketComparison?: {
    listingId?: string | null
    impressions?: { builtUp?: Comparison | null; land?: Comparison | null } | null
  } | null
}

/** Compares a listing's impressions with similar listings. */
export const MARKET_COMPARISON_QUERY: TypedDocumentNode<Data, { id: string; duration: string }> = gql`
  query marketComparisonQuery($id: ID!, $duration: String!) {
    marketComparison(listingId: $id, duration: $duration) {
      listingId
      impressions {
        builtUp {
          district
          estate
          self
          districtPercentage { text isPositive }
          estatePercentage { text isPositive }
        }
        land {
          district
          estate
          self
          districtPercentage { text isPositive }
          estatePercentage { text isPositive }
        }
      }
    }
  }
`
