import { gql, type TypedDocumentNode } from '@apollo/client'

type Data = { response?: { listingHasDeleted?: boolean | null } | null }

export const DELETE_LISTING_MUTATION: TypedDocumentNode<Data, { id: string }> = gql`
  mutation deleteListingMutation($id: ID!) {
    response: deleteListing(input: { id: $id }) {
      listingHasDeleted
    }
  }
`
