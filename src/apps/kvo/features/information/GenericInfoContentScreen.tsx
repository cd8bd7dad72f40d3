import { useRoute } from '@react-navigation/native'
import { ScrollView } from 'react-native'
import type { GENERIC_INFO_CONTENT } from '../../base/constants/screenNames'
import type { ScreenRoute } from '../../base/navigation/Routes'
import { Text } from '../../kit/text/Text'
import { useTheme } from '../../kit/theme'

export function GenericInfoContentScreen() {
  const { content } = useRoute<ScreenRoute<typeof GENERIC_INFO_CONTENT>>().params
  const { genericInfoContentStyle: look } = useTheme()
  return (
    <ScrollView style={look.container} contentContainerStyle={look.content}>
      <Text id="info-content" style={look.description}>
        {content}
      </Text>
    </ScrollView>
  )
}
