import { gql, type TypedDocumentNode } from '@apollo/client'

interface Percentage {
  /** Such as "-25%". */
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

interface Answer {
  marketComparison?: {
    listingId?: string | null
    impressions?: { builtUp?: Comparison | null; land?: Comparison | null } | null
  } | null
}

/** How often a listing is seen, beside others of its kind. */
export const MARKET_COMPARISON_QUERY: TypedDocumentNode<Answer, { id: string; duration: string }> = gql`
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
