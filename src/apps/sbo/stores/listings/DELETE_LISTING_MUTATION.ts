import { gql, type TypedDocumentNode } from '@apollo/client'

type Answer = { response?: { listingHasDeleted?: boolean | null } | null }

export const DELETE_LISTING_MUTATION: TypedDocumentNode<Answer, { input: { id: string } }> = gql`
  mutation deleteListingMutation($input: ListingInput!) {
    response: deleteListing(input: $input) {
      listingHasDeleted
    }
  }
`
