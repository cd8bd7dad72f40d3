import { gql, type TypedDocumentNode } from '@apollo/client'

/** Saves that the agent has switched to the newest listing editor. */
export const TOGGLE_LCV3_MUTATION: TypedDocumentNode<
  { response?: { id: string } | null },
  { input: { id: string; isToggledLCv3: boolean } }
> = gql`
  mutation updateUser($input: UpdateUserInput!) {
    response: updateUser(input: $input) {
      id
      isToggledLCv3
      featureToggle { isListingV3FlowOpted isListingCreationV3App isLcv2ProjectPhotosAppSboEnabled }
    }
  }
`
