import { readDate } from '@core/dates/readDate'
import { injectViewId } from '@platform/react/injectViewId'
import { observer } from 'mobx-react-lite'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { type ProductKey, ProductKeys } from '../../base/constants/adProducts'
import { useLocalize } from '../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../base/formats/localeSingularOrMultiple'
import type { TextId } from '../../base/texts/Texts'
import { type GlyphName, IconDorvelle } from '../../kit/icons/IconDorvelle'
import { Text } from '../../kit/text/Text'
import { useTheme } from '../../kit/theme'
import { getStillRenewsText } from '../../stores/ad-products/outdoneTexts'
import { getProductByKey } from '../../stores/ad-products/products'
import type { Listing } from '../../stores/listings/Listing'
import { useStore } from '../../stores/StoreProvider'
import { getProductDiscountSource, remainingDays } from './getProductDiscountSource'
import { ValidItemDetail } from './ValidItemDetail'

interface ProductLabel {
  icon: GlyphName
  name: TextId
}

const { ArrowDoubleToTop, ChevronUp, Spotlight } = IconDorvelle.icons
const boost: ProductLabel = { icon: ChevronUp, name: 'adproduct.boost.name' }
const zephra: ProductLabel = { icon: ArrowDoubleToTop, name: 'adproduct.zephra.name' }
const spotlight: ProductLabel = { icon: Spotlight, name: 'adproduct.spotlight.name' }

/**
 * Creates a component that warns of running ad products which the new one replaces, so that agents don't pay for both
 * by mistake.
 */
const createHeadsUp = (
  id: string,
  name: TextId,
  keys: readonly ProductKey[],
  labels: Partial<Record<string, ProductLabel>>
) =>
  observer(({ listing }: { listing: Listing }) => {
    const { listings } = useStore()
    const { adProduct: styles } = useTheme()
    const { formatMessage } = useLocalize()

    const renderActiveProduct = (key: ProductKey, showLite = true, containerStyle?: StyleProp<ViewStyle>) => {
      const product = getProductByKey(key, listing)
      if (!product?.isActive) return null
      const { icon, name: title } = labels[key] ?? spotlight
      const source = getProductDiscountSource(listing.products, product.productType)
      const value = source?.value
      const days = remainingDays(source)
      const left = product.isAuto ? 'zephra_heads_up.auto_product_info' : 'zephra_heads_up.product_info'
      const date = readDate(product.endDate)?.subtract(7, 'day').format('DD MMM YYYY')
      return (
        <ValidItemDetail
          key={key}
          id={`${id}-active-product-detail`}
          iconName={icon}
          titleLeft={formatMessage({ id: title })}
          titleRight={formatMessage(
            { id: localeSingularOrMultiple('zephra_heads_up.section_common_right_title', value ?? 0) },
            { value: value ?? '–' }
          )}
          subtitle={formatMessage({ id: localeSingularOrMultiple(left, days) }, { days, date })}
          isDataLoading={listings.fetchInfo.isUpdate}
          showLite={showLite}
          containerStyle={containerStyle}
        />
      )
    }

    const running = keys.filter(key => getProductByKey(key, listing)?.isActive)
    if (running.length === 0) return null
    return (
      <View {...injectViewId(id)} style={styles.section}>
        <Text role="heading" type={Text.types.BodyBold1} style={styles.heading}>
          {formatMessage({ id: 'zephra_heads_up.title' }, { name: formatMessage({ id: name }) })}
        </Text>
        <Text type={Text.types.BodyRegular3} style={styles.hint}>
          {formatMessage({ id: 'zephra_heads_up.description' })}
        </Text>
        {running.map(key => renderActiveProduct(key, key !== running.at(-1)))}
        {running.map(key => {
          const product = getProductByKey(key, listing)
          return product?.isAuto ? (
            <Text key={key} type={Text.types.BodyRegular3} style={styles.hint}>
              {getStillRenewsText(product, formatMessage)}
            </Text>
          ) : null
        })}
      </View>
    )
  })

const { Boost, Spotlight: SpotlightKey, Zephra } = ProductKeys

export const ZephraHeadsUp = createHeadsUp('zephra-headsup', 'ad_product.zephra', [Boost, SpotlightKey], {
  [Boost]: boost
})

export const ZephraProHeadsUp = createHeadsUp(
  'zephra-pro-headsup',
  'ad_product.zephra_pro',
  [Boost, SpotlightKey, Zephra],
  { [Boost]: boost, [Zephra]: zephra }
)
