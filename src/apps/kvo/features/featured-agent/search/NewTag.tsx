import { injectViewId } from '@platform/react/injectViewId'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

export function NewTag() {
  const { tag } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <View {...injectViewId('new-tag')} style={tag.container}>
      <Text type={Text.types.CaptionTinyBold} style={tag.text}>
        {formatMessage({ id: 'common.new' })}
      </Text>
    </View>
  )
}
