import { gql } from '@apollo/client'

/** Fragments for queries on listings. Add them to the document, and spread them by name. */
export const listingFragments = {
  /** The fields that show whether an action has been carried out. */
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
  /** Quotes for the available tiers. */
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
