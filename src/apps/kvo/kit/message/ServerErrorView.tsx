import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { Button } from '../button/Button'
import { ServerError } from '../images/illustrations'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface ServerErrorViewProps {
  style?: StyleProp<ViewStyle>
  onPressTryAgain?: () => void
}

/** Shown instead of content that couldn't be loaded. */
export function ServerErrorView({ style, onPressTryAgain }: ServerErrorViewProps) {
  const { leadDetailsStyle, netInfo } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <View style={[leadDetailsStyle.errorContainer, style]}>
      <View style={netInfo.image}>
        <ServerError />
      </View>
      <Text role="heading" type={Text.types.H3} style={netInfo.title}>
        {formatMessage({ id: 'netinfo.heading' })}
      </Text>
      <Text type={Text.types.ParaRegular2} style={netInfo.description}>
        {formatMessage({ id: 'netinfo.detail' })}
      </Text>
      <Button
        id="server-error-cta"
        size={Button.sizes.Small}
        type={Button.types.Bordered}
        title={{ name: formatMessage({ id: 'netinfo.btn.try.again' }), style: netInfo.buttonTitle }}
        style={netInfo.button}
        onPress={onPressTryAgain}
      />
    </View>
  )
}
