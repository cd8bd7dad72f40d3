import { hasMouse } from '@platform/device/hasMouse'
import { injectViewId } from '@platform/react/injectViewId'
import { observer } from 'mobx-react-lite'
import { ScrollView } from 'react-native'
import { ProductTypes, UNABLE_COEXIST_WITH_ZEPHRA } from '../../../../base/constants/adProducts'
import { isSG } from '../../../../base/constants/build'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { Product } from '../../../../kit/ad-product/Product'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import { getIsInsufficientCredits, getProductCharge } from '../../../../stores/ad-products/charges'
import {
  getIsProductAuto,
  getIsProductDisabled,
  getIsProductPaused,
  isProductActive
} from '../../../../stores/ad-products/products'
import type { AdProduct, Listing } from '../../../../stores/listings/Listing'
import { useStore } from '../../../../stores/StoreProvider'
import { suggestedProducts } from '../../actions/suggestionActions'
import type { ListingActions } from '../../actions/useListingActions'
import { useSuggestion } from '../../suggestions/useSuggestion'
import { useCampaignStatus } from '../useCampaignStatus'
import { inStripOrder } from './expiredProducts'
import { PromoteBlock } from './PromoteBlock'

interface ProductStripProps {
  id: string
  listing: Listing
  actions: Pick<ListingActions, 'getCTAAction' | 'pressProduct' | 'onDisabledProductPress'>
  /** Whether the card has tabs. If so, the strip also says which products Zephra Pro includes. */
  hasTabs?: boolean
}

const includedInPro = [...UNABLE_COEXIST_WITH_ZEPHRA, ProductTypes.Zephra]

/** The ad products that the agent can buy for the listing. */
export const ProductStrip = observer(({ id, listing, actions, hasTabs = false }: ProductStripProps) => {
  const { balanceCredit, features } = useStore()
  const { listingCardExpanded: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const campaign = useCampaignStatus(listing.id)
  const suggestion = useSuggestion(listing)
  const { products, charges, pricingInfo } = listing
  if (!products?.length) return null

  const isActive = (type: string) => isProductActive(products, type)
  const getDescription = ({ productType }: AdProduct): string | undefined => {
    if (hasTabs && isActive(ProductTypes.ZephraPro) && includedInPro.includes(productType)) {
      return formatMessage({ id: 'adproduct.zephra-pro_active' })
    }
    const isIncluded = isActive(ProductTypes.Zephra) && UNABLE_COEXIST_WITH_ZEPHRA.includes(productType)
    return isIncluded ? formatMessage({ id: 'adproduct.zephra_active' }) : undefined
  }
  const { data: flags } = features
  const recommended = actions.getCTAAction(suggestion) && suggestedProducts[suggestion]
  return (
    <ScrollView
      {...injectViewId(`${id}-expanded-products-scroll-container`)}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={hasMouse()}
      contentContainerStyle={styles.products}
    >
      {isSG && (
        <>
          <PromoteBlock id="listing-card-promote-block" listing={listing} data={campaign} />
          {!hasTabs && (
            <Text type={Text.types.H3} style={styles.plus}>
              +
            </Text>
          )}
        </>
      )}
      {charges &&
        inStripOrder(products).map(product => {
          const { productType } = product
          const tile = `listing-card-ad-product-${productType}`
          const isDisabled = getIsProductDisabled(product, listing, flags)
          return (
            <Product
              key={productType}
              id={tile}
              creditsId={`${tile}-credits`}
              product={{ ...product, isRecommended: productType === recommended && !isDisabled }}
              description={getDescription(product)}
              charges={charges}
              chargesInfo={pricingInfo}
              priceInfo={flags['lmv2-price-change-icon'] === true ? pricingInfo : undefined}
              productSlotCount={listing.productSlotCount}
              isInsufficientCredits={getIsInsufficientCredits(
                product,
                balanceCredit.data,
                getProductCharge(charges, product)
              )}
              isPaused={getIsProductPaused(product)}
              isAuto={getIsProductAuto(product)}
              isDisabled={isDisabled}
              onPress={() => actions.pressProduct(product)}
              onDisabledProductPress={() => actions.onDisabledProductPress(product)}
            />
          )
        })}
    </ScrollView>
  )
})
