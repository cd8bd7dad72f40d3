import { gql } from '@apollo/client'

/**
 * Fragments for the agent's specialist package. Put them before the operation in the document, and spread them by name.
 */
export const SpecialistSummaryFragments = {
  GET_SUMMARY_SPECIALIST: gql`
    fragment Summary on SummarySpecialist {
      errors
      config {
        listingNumber
        productGroup { code description }
      }
    }
  `,
  GET_SUMMARY_DETAIL_SPECIALIST: gql`
    fragment SpecialistDetail on SummarySpecialistDetail {
      id
      numberOfListing
      status { code label }
      type { code description label id }
      building { id text { en_GB } }
      locationLevel2 { id text { en_GB } }
      startDate
      expiryDate
      config {
        listingNumber
        productGroup { id code label }
      }
    }
  `
}
