import { gql, type TypedDocumentNode } from '@apollo/client'
import { commonFragments } from '../../base/graphql/commonFragments'
import type { Listing } from './Listing'
import { listingFragments } from './listingFragments'

/** Loads everything that the listing overview and its actions need. */
export const LISTING_QUERY: TypedDocumentNode<{ listing?: Listing | null }, { id: string }> = gql`
  query listingQuery($id: ID!) {
    listing(id: $id) {
      ...AnalyticsFragment
      ...ListingStateFragment
      ...ListingQuotesFragment
      ...ListingPermissionsFragment
      shareLink
      config { createdVersion }
      location { postalCode }
      images { id path url width height isKVOMedia }
      floorPlans { id }
      photo360s { path }
      videos { url }
      title { en_GB }
      description { en_GB ms_MY }
      propertyCategoryType { code description }
      propertyGroupType { code description }
      tenure { code description }
      unitType { code description }
      direction { code description }
      storey { code description }
      conditions { code description }
      bedroomRef { description }
      bathroom
      storeRoom
      carPark
      isAuction
      auctionDate
      listingRefNo
      nextRotationDate
      saleableArea
      grossArea
      grossAreaMeasurement { code description }
      extension {
        availableDate
        unexpiredLeaseYear
        isCoAgency
        isBumiLot
        titleType { code description }
        landTitleType { code description }
        occupancies { code description }
        isOwnerStaying
        isPetAllowed
        isWifiIncluded
        isUtilityIncluded
        isVisitorAllowed
        maximumTenant
        allowedTenantGender { description }
        cookingRule { description }
      }
    }
  }
  ${commonFragments.analytics.fragment}
  ${listingFragments.state}
  ${listingFragments.quotes}
  ${listingFragments.permissions}
`
