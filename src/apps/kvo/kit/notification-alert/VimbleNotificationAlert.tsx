import { withCloseGuard } from '@vimble/front/closeGuard'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { themedStyle } from '@vimble/theme/themedStyle'
import type { Vimble } from '@vimble/theme/Vimble'
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { Cancel } from '../icons/Cancel'
import { type AlertType, getAlertProperties } from './getAlertProperties'

interface VimbleNotificationAlertProps {
  type?: AlertType
  title?: string
  caption?: string
  numberOfLinesCaption?: number
  /** Without a handler, there is no close button. */
  onClose?: () => void
  /** Style that positions the alert. If set, the alert has no default margin. */
  style?: StyleProp<ViewStyle>
}

const box = themedStyle(
  ({ spacing }: Vimble, hasOwnPosition: boolean): ViewStyle => ({
    flexDirection: 'row',
    padding: spacing('x4'),
    margin: hasOwnPosition ? 0 : spacing('x2')
  })
)
const column = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({ flex: 1, marginHorizontal: spacing('x2'), gap: spacing('x2') })
)
const closeButton = themedStyle(({ spacing }: Vimble): ViewStyle => ({ marginLeft: spacing('x3') }))

export function VimbleNotificationAlert({
  type,
  title,
  caption,
  numberOfLinesCaption = 2,
  onClose,
  style
}: VimbleNotificationAlertProps) {
  const vimble = useVimble()
  const { formatMessage } = useLocalize()
  const { iconName, iconColor, textColor, backgroundColor } = getAlertProperties(type)
  return (
    <Surface
      backgroundColor={backgroundColor}
      borderRadius="medium"
      elevation="soft/down/small"
      style={[box(vimble, !!style), style]}
    >
      <Icon icon={iconName} color={iconColor} width={24} height={24} />
      <View style={column(vimble)}>
        <Text typography="label/m" color={textColor} numberOfLines={1}>
          {title}
        </Text>
        <Text typography="body/xs" color={textColor} numberOfLines={numberOfLinesCaption}>
          {caption}
        </Text>
      </View>
      {onClose ? (
        <Pressable
          role="button"
          accessibilityLabel={formatMessage({ id: 'common.close' })}
          hitSlop={24}
          style={closeButton(vimble)}
          onPress={withCloseGuard(onClose)}
        >
          <Icon icon={Cancel} width={24} height={24} />
        </Pressable>
      ) : null}
    </Surface>
  )
}
