import { gql, type TypedDocumentNode } from '@apollo/client'
import type { EditedListing } from './EditedListing'
import type { ListingInput, UpdateListingInput } from './ListingInput'

/** The saved listing in a response. */
export type SavedListing = Pick<EditedListing, 'id' | 'status' | 'images'>

type ListingMutationResponse = { response?: { listing?: SavedListing | null } | null }

export const ADD_LISTING_MUTATION: TypedDocumentNode<ListingMutationResponse, { input: ListingInput }> = gql`
  mutation addListingMutation($input: AddListingInput!) {
    response: addListing(input: $input) {
      listing { id status { code } }
    }
  }
`

export const UPDATE_LISTING_MUTATION: TypedDocumentNode<ListingMutationResponse, { input: UpdateListingInput }> = gql`
  mutation updateListingMutation($input: UpdateListingInput!) {
    response: updateListing(input: $input) {
      listing { id status { code } images { id } }
    }
  }
`

export type PreValidateInput = ListingInput & { id?: string }

export const PRE_VALIDATE_LISTING: TypedDocumentNode<
  { response?: { errors?: string[] | null } | null },
  { input: PreValidateInput }
> = gql`
  mutation preValidateListing($input: PreValidateListingInput!) {
    response: preValidateListing(input: $input) {
      errors
    }
  }
`
