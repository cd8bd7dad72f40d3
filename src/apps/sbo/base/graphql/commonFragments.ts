import { gql } from '@apollo/client'

/** Parts of documents that several screens share: each goes into the document, and is spread there by its name. */
export const commonFragments = {
  /** What a listing needs before it can be posted. */
  mandatoryField: {
    name: 'MandatoryFieldFragment',
    fragment: gql`
      fragment MandatoryFieldFragment on Listing {
        channel { code }
        propertyType { code }
        location {
          level1 { id nanoId text { en_GB } }
          level2 { id nanoId text { en_GB } }
          level3 { id nanoId text { en_GB } }
          address { en_GB }
          longitude
          latitude
          hideUnitFloor
        }
        salePrice { fixed }
        rentPrice { fixed }
        saleableArea
        grossArea
        extension { isSaleableAreaVerified }
        bedroom
        images { id path }
      }
    `
  },
  /** What events say of a listing. */
  analytics: {
    name: 'AnalyticsFragment',
    fragment: gql`
      fragment AnalyticsFragment on Listing {
        id
        channel { code description label }
        propertyType { code description label }
        status { code }
        representationLister { id fullName { en_GB } }
        lister { id fullName { en_GB } }
        location {
          level1 { id nanoId text { en_GB } }
          level2 { id nanoId text { en_GB } }
          level3 { id nanoId text { en_GB } }
          level5 { id nanoId text { en_GB } }
          address { en_GB }
        }
        salePrice { currencyCode fixed }
        rentPrice { currencyCode fixed }
        organisationId
        listingProduct { id code description label }
      }
    `
  }
}
