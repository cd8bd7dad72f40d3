import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Button } from '../../../kit/button/Button'
import { useTheme } from '../../../kit/theme'
import {
  getListingPerformanceCTA,
  getListingPerformanceRecomendation
} from '../../../stores/ad-products/performanceTexts'
import type { Listing } from '../../../stores/listings/Listing'
import { useCardActions } from '../actions/CardActions'
import { useSuggestion } from './useSuggestion'

/** Suggests how to improve the listing's performance, with a button to do so. */
export const Suggestion = observer(({ listing }: { listing: Listing }) => {
  const { listingCardExpanded: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const { getCTAAction } = useCardActions()(listing)
  const { charges, products } = listing
  const action = useSuggestion(listing)
  const caption = getListingPerformanceCTA(action, charges, products, formatMessage)
  const press = getCTAAction(action)
  if (!caption || !press) return null
  return (
    <View {...injectViewId('listing-card-suggestion')} style={styles.suggestion}>
      <Text typography="body/xs">{getListingPerformanceRecomendation(action, charges, products, formatMessage)}</Text>
      <Button id="listing-card-suggestion-cta" title={{ name: caption }} withThrottle onPress={press} />
    </View>
  )
})
