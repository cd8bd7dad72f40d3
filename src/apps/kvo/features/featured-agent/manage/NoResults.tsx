import { Image } from '@vimble/packages/kelvaro/Image'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { NoResults as noResults } from '../../../kit/images/emptyStates'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { type ListingPriorityTabKey, ListingPriorityTabKeys } from '../../../stores/featured-agent/keys'

/** The agent has no listing of this type for the slot. */
export function NoResults({ tabKey }: { tabKey: ListingPriorityTabKey }) {
  const { featuredAgentNoResults: look } = useTheme()
  const { formatMessage } = useLocalize()
  const type = tabKey === ListingPriorityTabKeys.Sale ? 'sale' : 'rent'
  return (
    <View style={look.container}>
      <Image source={noResults} contentFit="contain" style={look.image} />
      <Text role="heading" type={Text.types.SubHeading} style={look.title}>
        {formatMessage({ id: 'featured_agent.listing_priority.no_results_title' })}
      </Text>
      <Text style={look.description}>
        {formatMessage({ id: `featured_agent.listing_priority.no_${type}_results_description` })}
      </Text>
    </View>
  )
}
