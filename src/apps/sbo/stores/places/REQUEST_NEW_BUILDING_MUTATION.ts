import { gql, type TypedDocumentNode } from '@apollo/client'
import type { PlaceLevel } from './SuggestedPlace'

/** A report about a missing or wrong building. Without an address, `remark` contains the building's name. */
export interface BuildingRequest {
  data: {
    address?: PlaceLevel['text']
    issueTypeCode?: number | null
    postCode?: number
    remark: string | null
    level1?: PlaceLevel
    level2?: PlaceLevel
    level3?: PlaceLevel
  }
}

export const REQUEST_NEW_BUILDING_MUTATION: TypedDocumentNode<
  { response?: { data?: boolean | null } | null },
  { input: BuildingRequest }
> = gql`
  mutation requestNewBuildingMutation($input: NewBuildingInput!) {
    response: requestNewBuilding(input: $input) { data }
  }
`
