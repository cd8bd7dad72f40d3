import { useListingsChanged } from '@core/host-bridge/useListingsChanged'
import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation, useRoute } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { ProductTypes } from '../../base/constants/adProducts'
import type { AD_PRODUCT } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { ScreenNavigation, ScreenRoute } from '../../base/navigation/Routes'
import { AutomateBoostBooking } from '../../kit/ad-product/AutomateBoostBooking'
import { Spotlight } from '../../kit/ad-product/Spotlight'
import { Zephra } from '../../kit/ad-product/Zephra'
import { Touchable } from '../../kit/press/Touchable'
import { Text } from '../../kit/text/Text'
import { useTheme } from '../../kit/theme'
import { getListingTitle } from '../../stores/ad-products/listingFacts'
import { getProductDisplayedNameId, mapAdProduct } from '../../stores/ad-products/mapAdProduct'
import { getProductFromListing } from '../../stores/ad-products/products'
import type { Listing } from '../../stores/listings/Listing'
import { useStore } from '../../stores/StoreProvider'
import { ListCardHeader, useListingActions } from '../my-listings/offers'
import { CommercialSpotlightSunsetWarning } from './CommercialSpotlightSunsetWarning'
import { CustomTabs } from './CustomTabs'
import { getProductKeyForTranslations } from './getProductKeyForTranslations'
import { ZephraHeadsUp, ZephraProHeadsUp } from './HeadsUp'
import { SpotlightSunsetWarning } from './SpotlightSunsetWarning'
import { usePrice } from './usePrice'
import { ValidProduct } from './ValidProduct'

const SpotlightOnDesktop = () => <Spotlight isDesktop />
const ZephraOnDesktop = () => <Zephra isDesktop />

const previews: Partial<Record<string, Pick<Parameters<typeof CustomTabs>[0], 'Component1' | 'Component2'>>> = {
  [ProductTypes.Spotlight]: { Component1: SpotlightOnDesktop, Component2: Spotlight },
  [ProductTypes.RankedSpotlight]: { Component1: SpotlightOnDesktop, Component2: Spotlight },
  [ProductTypes.Zephra]: { Component1: ZephraOnDesktop, Component2: Zephra },
  [ProductTypes.ZephraPro]: { Component1: ZephraOnDesktop, Component2: Zephra }
}

/** Screen to book an ad product for a listing, or to change its weekly renewal. */
export function AdProductScreen() {
  const { params } = useRoute<ScreenRoute<typeof AD_PRODUCT>>()
  // Reset the state for another listing or product.
  return <Details key={`${params.listing.id} ${params.productType}`} {...params} />
}

const Details = observer(({ listing: initial, productType, place }: ScreenRoute<typeof AD_PRODUCT>['params']) => {
  const { adProductDetails, balanceCredit, listingPrices, listings } = useStore()
  const { adProduct: styles } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  const [updatedListing, setListing] = useState<Listing>(initial)
  const listing = listings.getListingById(initial.id) ?? updatedListing
  const product = getProductFromListing(listing.products, productType) ?? { productType, isActive: false }
  const { isActive } = product
  const price = usePrice(listing, productType)
  const { editListing } = useListingActions()({ listing })
  const name = formatMessage({ id: getProductDisplayedNameId(mapAdProduct(productType)) })

  useEffect(() => {
    adProductDetails.clear()
    void balanceCredit.getAvailableCredit()
  }, [adProductDetails, balanceCredit])

  const hasOpenedEditor = useRef(false)
  const openEditor = () => {
    hasOpenedEditor.current = true
    void editListing()
  }
  useListingsChanged(() => {
    // Skip the changes that bookings on this screen make, because bookings already reload the listing and its prices.
    if (!hasOpenedEditor.current) return
    void listings.reloadListing(initial.id)
    void listingPrices.prices(initial.id)
  })

  const header = (
    <>
      <View {...injectViewId('ad-product-listing')} style={styles.section}>
        <ListCardHeader
          item={listing}
          title={getListingTitle(listing, locale)}
          showPerformance={false}
          showMoreIcon={false}
        />
        <Touchable id="ad-product-edit-listing" role="button" style={styles.edit} onPress={openEditor}>
          <Text type={Text.types.Button2} style={styles.link}>
            {formatMessage({ id: 'ad_product.edit_listing' })}
          </Text>
        </Touchable>
      </View>
      {listing.isCommercial ? (
        <CommercialSpotlightSunsetWarning listing={listing} product={product} />
      ) : (
        <SpotlightSunsetWarning product={product} />
      )}
      {productType === ProductTypes.Zephra && !isActive && <ZephraHeadsUp listing={listing} />}
      {productType === ProductTypes.ZephraPro && !isActive && <ZephraProHeadsUp listing={listing} />}
    </>
  )
  const preview = previews[productType]
  return (
    <View {...injectViewId('ad-product')} style={styles.container}>
      <ValidProduct
        name={name}
        listing={listing}
        product={product}
        price={price}
        place={place}
        setListing={setListing}
        header={header}
      >
        {productType === ProductTypes.BoostV2 && (
          <AutomateBoostBooking id="ad-product-auto-boost" isActive={product.isAuto} navigation={navigation} />
        )}
        {preview && (
          <CustomTabs
            {...preview}
            id="ad-product-preview"
            title={formatMessage({ id: `ad_product.${getProductKeyForTranslations(product)}.what_it_does` })}
            isActive={isActive}
          />
        )}
      </ValidProduct>
    </View>
  )
})
