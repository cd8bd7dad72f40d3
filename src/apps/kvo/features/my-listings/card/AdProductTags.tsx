import { injectViewId } from '@platform/react/injectViewId'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { ProductTypes, UNABLE_COEXIST_WITH_ZEPHRA } from '../../../base/constants/adProducts'
import { ListingStatusCodes } from '../../../base/constants/listings'
import { Tag } from '../../../kit/ad-product/Tag'
import { useTheme } from '../../../kit/theme'
import { getIsInsufficientCredits, getProductCharge } from '../../../stores/ad-products/charges'
import { isProductNeedsAttention } from '../../../stores/ad-products/isProductNeedsAttention'
import { getIsProductPaused, isProductActive } from '../../../stores/ad-products/products'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { PromoteTag } from './PromoteTag'
import { useCampaignStatus } from './useCampaignStatus'

interface AdProductTagsProps {
  id?: string
  item: Pick<Listing, 'id' | 'statusCode' | 'products' | 'charges'>
}

/** Tags for a listing's active or paused ad products, most powerful first, and for its campaign. */
export const AdProductTags = observer(({ id, item }: AdProductTagsProps) => {
  const { balanceCredit } = useStore()
  const { listingCard: styles } = useTheme()
  const status = useCampaignStatus(item.id)

  const products = item.products ?? []
  const running = products.filter(product => product.isActive || getIsProductPaused(product))
  const isShown = (item.statusCode === ListingStatusCodes.Active && running.length > 0) || status?.campaign
  if (!isShown) return null

  const hasZephra = isProductActive(products, ProductTypes.Zephra)
  const shown = running.filter(({ productType }) => !hasZephra || !UNABLE_COEXIST_WITH_ZEPHRA.includes(productType))
  return (
    <View {...injectViewId(id && `${id}-container`)} style={styles.tags}>
      {shown.toReversed().map(product => (
        <Tag
          key={product.productType}
          id={id && `${id}-${product.productType}-tag`}
          productType={product.productType}
          isNeedsAttention={isProductNeedsAttention(product)}
          isInsufficientCredits={getIsInsufficientCredits(
            product,
            balanceCredit.data,
            getProductCharge(item.charges, product)
          )}
          isPaused={getIsProductPaused(product)}
        />
      ))}
      {status?.campaign && (status.active || status.insufficientCredits) ? <PromoteTag data={status} /> : null}
    </View>
  )
})
