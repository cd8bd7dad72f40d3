import { gql } from '@apollo/client'

/** Parts of documents on listings: each goes into the document, and is spread there by its name. */
export const listingFragments = {
  /** What tells whether something was done to a listing. */
  state: gql`
    fragment ListingStateFragment on Listing {
      id
      status { code }
      listingProduct { id code description }
      isAutoUpgrade
      productDuration
      productUpgradeDate
      productExpiryDate
      expiryDate
      isDegraded
      extension { isWithinMigrationGracePeriod isMigrationUpdateRequired }
    }
  `,
  /** What the agent may do with it. */
  permissions: gql`
    fragment ListingPermissionsFragment on Listing {
      requestorListingPermission {
        canPublishListing
        canOfflineListing
        canDeleteListing
        canDuplicateListing
        canEditListing
        canUpgradeListing
        canReAdvertiseListing
        canExtendListing
      }
    }
  `,
  /** What its tiers cost. */
  quotes: gql`
    fragment ListingQuotesFragment on Listing {
      upgrade {
        quoteId
        productCode
        productDuration
        title
        description
        cost
        originalCost
        discountPercentage
        remaining
        disabled
        isPromo
        promoBase { productDuration }
      }
    }
  `
}
