import { gql, type TypedDocumentNode } from '@apollo/client'

export interface LeadCount {
  unread?: number | null
}

export const LEAD_COUNT_QUERY: TypedDocumentNode<{ leadCountV2?: LeadCount | null }> = gql`
  query leadCount {
    leadCountV2 {
      unread
    }
  }
`
