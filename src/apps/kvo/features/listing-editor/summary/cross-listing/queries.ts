export const CAN_LISTING_CROSS_LISTED = `
  query SboCrossListing_canListingBeCrossListed($listingId: Float!) {
    sboCrossListing_canListingBeCrossListed(listingId: $listingId) {
      result
    }
  }
`

export const GET_SBO_CREDIT_PRICE = `
  query SboCrossListing_getSBOCreditPrice {
    sboCrossListing_getSBOCreditPrice {
      results {
        postListing
      }
    }
  }
`

export const GET_SBO_CREDIT_PRICE_ACTIVATION_CREDIT = `
  query getSBOActivationCredit($listingId: Float!) {
    sboCrossListing_getSBOActivationCredit(listingId: $listingId) {
      results {
        postListing
      }
    }
  }
`

export const SYNC_CROSS_LISTING = `
  mutation syncCrossListing($listingIds: [Float!]!) {
    sboCrossListing_syncCrossListingFromKVO(listingIds: $listingIds) {
      results {
        errorMessage
        success
        listingId
      }
    }
  }
`
