import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { Button, type ButtonProps } from '../button/Button'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface StackHeaderProps {
  id?: string
  title?: string
  onClosePress?: ButtonProps['onPress']
  /** Defaults to "OK". */
  rightButtonTitle?: string
  onRightButtonPress?: ButtonProps['onPress']
  /** Greys out the right button's title, but doesn't disable it. Called on every render. */
  isRightButtonDisabled?: () => boolean
  withBottomBorder?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** Header of a screen for a single task, with buttons to close and to confirm. */
export function StackHeader({
  id,
  title,
  onClosePress,
  rightButtonTitle,
  onRightButtonPress,
  isRightButtonDisabled = () => true,
  withBottomBorder = false,
  containerStyle
}: StackHeaderProps) {
  const { stackHeader } = useTheme()
  const { formatMessage } = useLocalize()
  const titleStyle = isRightButtonDisabled() ? stackHeader.inactiveTitle : stackHeader.activeTitle
  return (
    <View style={[stackHeader.container, containerStyle, withBottomBorder && stackHeader.bottomBorder]}>
      <Button
        id={id && `${id}-close-cta`}
        type={Button.types.Bordered}
        size={Button.sizes.Small}
        icon={{ name: IconDorvelle.icons.Close, style: stackHeader.closeIcon }}
        accessibilityLabel={formatMessage({ id: 'common.close' })}
        style={stackHeader.button}
        onPress={onClosePress}
      />
      <Text id={id && `${id}-title`} type={Text.types.H3} numberOfLines={1} style={stackHeader.title}>
        {title}
      </Text>
      <Button
        id={id && `${id}-ok-cta`}
        type={Button.types.Bordered}
        size={Button.sizes.Small}
        title={{ name: rightButtonTitle ?? formatMessage({ id: 'common.ok' }), style: titleStyle }}
        style={stackHeader.button}
        onPress={onRightButtonPress}
      />
    </View>
  )
}
