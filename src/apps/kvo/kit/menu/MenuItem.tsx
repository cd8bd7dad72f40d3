import type { Glyph } from '@vimble/icon/Glyph'
import { Icon, useVimble } from '@vimble/packages/kelvaro'
import { themedStyle } from '@vimble/theme/themedStyle'
import type { Vimble } from '@vimble/theme/Vimble'
import { memo, type ReactNode } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { Touchable, type TouchableProps } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { Colors } from '../theme/Colors'

export interface MenuItemProps extends Omit<TouchableProps, 'style' | 'onPress' | 'children'> {
  title?: string
  onPress?: () => void
  /** Set by the menu. Runs an action, unless another action has just run. */
  onPressThrottled: (action?: () => void) => void
  /** Set by the menu. Closes it. */
  closeMenu?: () => void
  icon?: Glyph
  /** Dot or tag after the title. */
  renderRightContent?: () => ReactNode
  withUnderline?: boolean
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

const iconStyle = themedStyle(({ spacing }: Vimble): ViewStyle => ({ marginRight: spacing('x2') }))

function MenuItemBase({
  id,
  title,
  onPress,
  onPressThrottled,
  closeMenu,
  disabled = false,
  icon,
  renderRightContent,
  withUnderline = false,
  underlayColor = Colors.silver,
  style,
  textStyle,
  ...rest
}: MenuItemProps) {
  const { menu } = useTheme()
  const vimble = useVimble()
  const press = () => {
    onPressThrottled(onPress)
    closeMenu?.()
  }
  return (
    <>
      <Touchable role="menuitem" {...rest} id={id} disabled={disabled} underlayColor={underlayColor} onPress={press}>
        <View style={[menu.row, style]}>
          {icon && (
            <View style={iconStyle(vimble)}>
              <Icon icon={icon} width={20} height={20} />
            </View>
          )}
          <Text
            id={id && `${id}-title`}
            type={Text.types.Button}
            numberOfLines={1}
            ellipsizeMode="tail"
            style={[menu.itemTitle, disabled && menu.disabledItemTitle, textStyle]}
          >
            {title}
          </Text>
          {renderRightContent?.()}
        </View>
      </Touchable>
      {withUnderline && <View style={menu.underline} />}
    </>
  )
}

export const MenuItem = memo(MenuItemBase)
