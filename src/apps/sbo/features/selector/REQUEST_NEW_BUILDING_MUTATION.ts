import { gql, type TypedDocumentNode } from '@apollo/client'

interface Variables {
  input: { data: { remark: string } }
}

export const REQUEST_NEW_BUILDING_MUTATION: TypedDocumentNode<
  { requestNewBuilding?: { data?: boolean | null } | null },
  Variables
> = gql`
  mutation requestNewBuildingMutation($input: NewBuildingInput!) {
    requestNewBuilding(input: $input) { data }
  }
`
