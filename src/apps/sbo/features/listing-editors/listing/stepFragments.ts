import { gql } from '@apollo/client'

/** Fields that the steps of both listing editors load. */
export const stepFragments = {
  listingType: gql`
    fragment ListingTypeFragment on Listing {
      id
      storeyCode
      storey { code description }
      channel { code description label }
      propertyType { code description label }
      propertyCategoryType { code description label }
      propertyGroupType { code description label }
      isAuction
      auctionDate
      listingRefNo
      contentUpdatedDate
      extension { isCoAgency }
    }
  `,
  location: gql`
    fragment LocationFragment on Listing {
      location {
        level1 { id nanoId text { en_GB } }
        level2 { id nanoId text { en_GB } }
        level3 { id nanoId text { en_GB } }
        level4 { text { en_GB } }
        level5 { id nanoId text { en_GB } }
        address { en_GB }
        postalCode
        block
        unit
        floor
        hideUnitFloor
        latitude
        longitude
        hasNoTownship
        showPIN
        hiddenAddress
      }
      buildingFacilities { code description }
      attributes { isRequiredUpdateLocationOptional }
      requestorListingPermission { canEditLocationLevel3Id canEditLocationLevel3Text canEditLocationLevel5Id }
    }
  `,
  propertyDetails: gql`
    fragment PropertyDetailsFragment on Listing {
      salePrice { currencyCode fixed }
      rentPrice { currencyCode fixed }
      pricePerMeasurementCode {
        salePrice { saleableArea { fixed } grossArea { fixed } }
        rentPrice { saleableArea { fixed } grossArea { fixed } }
      }
      maintenanceFee { fixed }
      grossAreaMeasurement { code description }
      saleableArea
      grossArea
      unitType { code description }
      direction { code description }
      conditions { code description }
      bedroom
      storeRoom
      bathroom
      carPark
      tenure { code description }
      unitFeatures { code description }
      buildingFacilities { code description }
      attributes { mandatoryFields }
      extension {
        saleableAreaDimension { width length }
        grossAreaDimension { width length }
        unexpiredLeaseYear
        titleType { code description }
        landTitleType { code description }
        occupancies { code description }
        availableDate
        isWithinMigrationGracePeriod
        isMigrationUpdateRequired
        legacyLandArea
        isBumiLot
      }
    }
  `,
  descriptionMedia: gql`
    fragment MediaDescriptionFragment on Listing {
      title { en_GB ms_MY }
      description { en_GB ms_MY }
      videos { id url }
      images { id path url fullPath width height isKVOMedia caption { en_GB ms_MY } }
      floorPlans { id path url width height caption { en_GB ms_MY } }
      photo360s { path width height caption { en_GB ms_MY } }
      location { level5 { id nanoId } }
      isAuction
      contentUpdatedDate
      listingProduct { id code description }
      extension { isLiveTourAvailable }
      firstPublishedDate
    }
  `,
  upgradePublish: gql`
    fragment UpgradePublishFragment on Listing {
      location {
        level1 { text { en_GB } }
        level2 { id text { en_GB } }
        level3 { text { en_GB } }
        level5 { text { en_GB } }
        unit
        block
        floor
        postalCode
        address { en_GB }
      }
      propertyCategoryType { code }
      grossAreaMeasurement { code }
      saleableArea
      grossArea
      bedroom
      bathroom
      carPark
      images { id }
      quotes {
        title
        quoteId
        productDuration
        remaining
        description
        productCode
        disabled
        cost
        originalCost
        discountPercentage
        isPromo
        promoBase { productDuration }
      }
      isAutoUpgrade
      isAuction
      dorvelleQuotes { cost productCode }
    }
  `
}
