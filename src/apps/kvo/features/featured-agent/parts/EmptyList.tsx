import { injectViewId } from '@platform/react/injectViewId'
import { Image } from '@vimble/packages/kelvaro/Image'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import { NoResults } from '../../../kit/images/emptyStates'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

/** Message in place of an empty list. */
export function EmptyList({ title, description }: { title: TextId; description: TextId }) {
  const { featuredAgentNoResults: styles } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <View {...injectViewId('no-results-container')} style={styles.container}>
      <Image id="no-results-image" source={NoResults} contentFit="contain" style={styles.image} />
      <Text id="no-results-title" role="heading" type={Text.types.SubHeading} style={styles.title}>
        {formatMessage({ id: title })}
      </Text>
      <Text id="no-results-description" style={styles.description}>
        {formatMessage({ id: description })}
      </Text>
    </View>
  )
}
