import { gql } from '@apollo/client'

export const COMMON_QUERIES = {
  REFERENCE_QUERY: gql`
    query referenceQuery($names: [String!]) {
      referenceTypes(names: $names) {
        name
        values {
          code
          description
          parent { code description }
          children { code description }
          remark
        }
      }
    }
  `
}
