import { gql } from '@apollo/client'

/** Fragments that several screens share. Add `fragment` to the document, and spread it by its `name`. */
export const commonFragments = {
  /** Fields that a listing needs before it can be published. */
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
  /** Fields of a listing that analytics events contain. */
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
