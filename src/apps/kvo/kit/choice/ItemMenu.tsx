/*
 * Builds a menu row from left to right: icon, title, tag, then an arrow or a dot. Each part except
 * the title depends on its own props, and the theme supplies the default styles. The row keeps no
 * state; a press goes straight to `onPress`.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { Icon } from '@vimble/packages/kelvaro'
import type { ComponentProps, ReactNode } from 'react'
import { type ColorValue, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { type GlyphName, IconDorvelle } from '../icons/IconDorvelle'
import { Touchable, type TouchableProps } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface ItemMenuProps {
  /** View ID of the row, and prefix for the view IDs of its parts. */
  id?: string
  iconName?: GlyphName
  /**
   * Independent of `iconName`: if both are set, both icons are drawn. This one has a fixed size of
   * 20 by 20 and ignores `iconStyle`.
   */
  vimbleIcon?: ComponentProps<typeof Icon>['icon']
  title?: string
  /** Text of the tag, or an element to show instead of it. */
  tag?: ReactNode
  /**
   * Without this, `tag` isn't shown, whether it is a text or an element.
   */
  showTag?: boolean
  /** Shown before the arrow. */
  subDescription?: string
  /**
   * Has no effect on a disabled row. `subDescription` is drawn in the same block as the arrow, so
   * it disappears with it.
   */
  showNextIndicator?: boolean
  /**
   * Unlike the arrow, the dot stays on a disabled row.
   */
  showPointIcon?: boolean
  disabled?: boolean
  onPress?: TouchableProps['onPress']
  /** Colour of the arrow. */
  iconColor?: ColorValue
  /**
   * Replaces the theme's row style instead of adding to it, so a caller must also set the layout
   * that the row needs. `textStyle` does the same for the title.
   */
  viewStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  /**
   * Added to the theme's style, as is `subDescriptionStyle`, so it can set just the properties
   * that differ.
   */
  iconStyle?: StyleProp<TextStyle>
  subDescriptionStyle?: StyleProp<TextStyle>
}

/** Row of a full-screen menu. */
export function ItemMenu({
  id,
  iconName,
  vimbleIcon,
  title,
  tag,
  showTag = false,
  subDescription,
  showNextIndicator = false,
  showPointIcon = false,
  disabled = false,
  onPress,
  iconColor,
  viewStyle,
  textStyle,
  iconStyle,
  subDescriptionStyle
}: ItemMenuProps) {
  const { moreScreenStyle, nextIndicator, itemMenu } = useTheme()
  // With the ID `credits`, the title gets `credits-title`. Without an ID the result stays
  // undefined, rather than a text such as `undefined-title` that rows would share.
  const idOf = (part: string) => id && `${id}-${part}`
  return (
    <Touchable id={id} disabled={disabled} style={viewStyle ?? moreScreenStyle.menuItem} onPress={onPress}>
      {iconName ? (
        <IconDorvelle
          {...injectViewId(idOf('icon'))}
          name={iconName}
          style={[moreScreenStyle.menuItemIcon, iconStyle]}
        />
      ) : null}
      {vimbleIcon ? (
        <View style={itemMenu.vimbleIcon}>
          <Icon icon={vimbleIcon} width={20} height={20} />
        </View>
      ) : null}
      <Text id={idOf('title')} style={textStyle ?? moreScreenStyle.menuItemTitle}>
        {title}
      </Text>
      {showTag && typeof tag === 'string' && tag ? (
        <View style={itemMenu.tagContainer}>
          <Text id={idOf('tag')} type={Text.types.Tag} style={itemMenu.tagText}>
            {tag}
          </Text>
        </View>
      ) : (
        showTag && tag
      )}
      {showNextIndicator && !disabled ? (
        <View style={moreScreenStyle.moreIndicator}>
          {subDescription ? (
            <Text
              id={idOf('sub-description')}
              type={Text.types.SectionLabel}
              style={[moreScreenStyle.subDescription, subDescriptionStyle]}
            >
              {subDescription}
            </Text>
          ) : null}
          <IconDorvelle
            {...injectViewId(idOf('arrow-icon'))}
            name={IconDorvelle.icons.ArrowRight}
            color={iconColor ?? nextIndicator.indicatorColor.color}
          />
        </View>
      ) : null}
      {showPointIcon ? (
        <View style={moreScreenStyle.moreIndicator}>
          <IconDorvelle
            {...injectViewId(idOf('point-icon'))}
            name={IconDorvelle.icons.Dot}
            style={itemMenu.pointIcon}
          />
        </View>
      ) : null}
    </Touchable>
  )
}
