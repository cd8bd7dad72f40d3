import { injectViewId } from '@platform/react/injectViewId'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { renderBracketParsedText } from '../../base/formats/strings'
import { WarningBulk } from '../../kit/message/WarningBulk'
import { Platform, useTheme } from '../../kit/theme'
import { getIsCommercialSpotlightSunsetWarningAvailable } from '../../stores/ad-products/spotlight'
import type { AdProduct, Listing } from '../../stores/listings/Listing'
import { useStore } from '../../stores/StoreProvider'

interface CommercialSpotlightSunsetWarningProps {
  listing: Listing
  product: AdProduct
}

/** Warns that the spotlight of a commercial listing can't be booked again. */
export const CommercialSpotlightSunsetWarning = observer(
  ({ listing, product }: CommercialSpotlightSunsetWarningProps) => {
    const { features } = useStore()
    const { warningBulk: styles } = useTheme()
    const { formatMessage } = useLocalize()
    if (!getIsCommercialSpotlightSunsetWarningAvailable(features.data, listing, product)) return null
    const parse = [
      { pattern: /<b>.*?<\/b>/g, style: [Platform.button, styles.title], renderText: renderBracketParsedText },
      {
        pattern: /<tab>.*<\/tab>/g,
        style: [Platform.button, styles.text],
        renderText: (match: string) => renderBracketParsedText(match.replace(/<\/?tab>/g, ''))
      }
    ]
    return (
      <View {...injectViewId('commercial-spotlight-phasing-out-warning')}>
        <WarningBulk
          id="goodbye-spotlight-valid-product"
          title={formatMessage({ id: 'ad_product.commercial_spotlight_phasing_out.title' })}
          description={formatMessage({ id: 'ad_product.commercial_spotlight_phasing_out.description_full' })}
          descriptionParsedTextProps={{ parse }}
        />
      </View>
    )
  }
)
