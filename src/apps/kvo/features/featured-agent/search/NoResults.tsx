import { injectViewId } from '@platform/injectViewId'
import { Image } from '@vimble/packages/kelvaro/Image'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { NoResults as noResults } from '../../../kit/images/emptyStates'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

/** Stands in the place of slots when there are none. */
export function NoResults({ isSearching = false }: { isSearching?: boolean }) {
  const { featuredAgentNoResults: look } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <View {...injectViewId('no-results-container')} style={look.container}>
      <Image id="no-results-image" source={noResults} contentFit="contain" style={look.image} />
      <Text id="no-results-title" role="heading" type={Text.types.SubHeading} style={look.title}>
        {formatMessage({ id: 'featured_agent.no_results_title' })}
      </Text>
      <Text id="no-results-description" style={look.description}>
        {formatMessage({
          id: isSearching ? 'featured_agent.no_search_results_description' : 'featured_agent.no_results_description'
        })}
      </Text>
    </View>
  )
}
