import { useRoute } from '@react-navigation/native'
import { ScrollView } from 'react-native'
import type { GENERIC_INFO_CONTENT } from '../../base/constants/screenNames'
import type { ScreenRoute } from '../../base/navigation/Routes'
import { Text } from '../../kit/text/Text'
import { useTheme } from '../../kit/theme'

export function GenericInfoContentScreen() {
  const { content } = useRoute<ScreenRoute<typeof GENERIC_INFO_CONTENT>>().params
  const { genericInfoContentStyle: styles } = useTheme()
  return (
    <ScrollView style={styles.container} contentContainerStyle={styles.content}>
      <Text id="info-content" style={styles.description}>
        {content}
      </Text>
    </ScrollView>
  )
}
