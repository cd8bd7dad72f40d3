import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { spotlightLearnMoreUrl } from '../../base/addresses/pageUrls'
import { WEB_VIEW } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../base/navigation/Routes'
import { WarningBulk } from '../../kit/message/WarningBulk'
import { getIsLastSpotlight } from '../../stores/ad-products/spotlight'
import type { AdProduct } from '../../stores/listings/Listing'
import { useStore } from '../../stores/StoreProvider'

/** Tells agents that their running spotlight (an ad product) can't be renewed any more. */
export const SpotlightSunsetWarning = observer(({ product }: { product: AdProduct }) => {
  const { features } = useStore()
  const { formatMessage, locale } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  if (!getIsLastSpotlight(features.data, product)) return null
  const uri = spotlightLearnMoreUrl(locale)
  const learnMore = () =>
    uri &&
    navigation.navigate(WEB_VIEW, { uri, headerTitle: formatMessage({ id: 'goodbye_spotlight.web_header_title' }) })
  return (
    <WarningBulk
      id="spotlight-sunset"
      title={formatMessage({ id: 'ad_product.spotlight_sunset.title' })}
      description={formatMessage({ id: 'ad_product.spotlight_sunset.description' })}
      tip={uri ? { text: formatMessage({ id: 'common.learn.more' }), onPress: learnMore } : undefined}
    />
  )
})
