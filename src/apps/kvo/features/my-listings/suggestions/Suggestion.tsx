import { injectViewId } from '@platform/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Button } from '../../../kit/button/Button'
import { useTheme } from '../../../kit/theme'
import {
  getListingPerformanceCTA,
  getListingPerformanceRecomendation
} from '../../../stores/ad-products/performanceTexts'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { useCardActions } from '../actions/CardActions'

/** What the agent could do now for the listing's figures, with the button that does it. */
export const Suggestion = observer(({ listing }: { listing: Listing }) => {
  const { suggestions } = useStore()
  const { listingCardExpanded: look } = useTheme()
  const { formatMessage } = useLocalize()
  const { getCTAAction } = useCardActions()(listing)
  const { id, charges, products } = listing
  useEffect(() => void suggestions.fetch(id), [suggestions, id])

  const action = suggestions.of(id)?.suggestions?.[0]?.action ?? ''
  const caption = getListingPerformanceCTA(action, charges, products, formatMessage)
  const press = getCTAAction(action)
  if (!caption || !press) return null
  return (
    <View {...injectViewId('listing-card-suggestion')} style={look.suggestion}>
      <Text typography="body/xs">{getListingPerformanceRecomendation(action, charges, products, formatMessage)}</Text>
      <Button id="listing-card-suggestion-cta" title={{ name: caption }} withThrottle onPress={press} />
    </View>
  )
})
