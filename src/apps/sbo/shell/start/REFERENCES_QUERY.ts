import { gql, type TypedDocumentNode } from '@apollo/client'
import type { AppData } from '../../stores/studio/useStudio'

const lists = [
  'channels',
  'listingProducts',
  'bedrooms',
  'propertyDirections',
  'conditions',
  'unitFeatures',
  'listingProductDurations',
  'buildingFacilities',
  'quoteTypes',
  'listingActivityGroup',
  'propertyCategoryTypes',
  'storeys',
  'tenures',
  'titleTypes',
  'landTitleTypes',
  'occupancies',
  'measurements',
  'locationIssueTypes'
] satisfies (keyof AppData)[]

const typeFields = `
  code
  description
  parent { code description }
  children { code description }
`

/** Loads the reference lists for the options on the listing screens. */
export const REFERENCES_QUERY: TypedDocumentNode<{ references: AppData }> = gql`
  query references {
    references {
      propertyTypes { ${typeFields} }
      propertyGroupTypes { ${typeFields} }
      ${lists.map(name => `${name} { code description }`).join('\n')}
      unitTypes { code description parent { code parent { parent { code } } } }
    }
  }
`
