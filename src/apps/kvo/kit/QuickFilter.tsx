import { injectViewId } from '@platform/injectViewId'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { type GlyphName, IconDorvelle } from './icons/IconDorvelle'
import { Touchable, type TouchableProps } from './press/Touchable'
import { Text } from './text/Text'
import { useTheme } from './theme'

interface QuickFilterProps {
  id?: string
  iconName?: GlyphName
  iconStyle?: StyleProp<TextStyle>
  inactiveIconStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  title?: string
  isBold?: boolean
  isActive?: boolean
  onPress?: TouchableProps['onPress']
}

/** Filter chip above a list. Grey while the filter is off. */
export function QuickFilter({
  id,
  iconName,
  iconStyle,
  inactiveIconStyle,
  containerStyle,
  title,
  isBold = false,
  isActive = false,
  onPress
}: QuickFilterProps) {
  const { quickFilter: look } = useTheme()
  return (
    <Touchable
      id={id}
      hitSlop={6}
      style={[look.container, containerStyle, !isActive && look.grayContainer]}
      onPress={onPress}
    >
      {iconName ? (
        <IconDorvelle
          name={iconName}
          {...injectViewId(id && `${id}-icon`)}
          style={[look.icon, iconStyle, !isActive && [look.grayTitle, inactiveIconStyle]]}
        />
      ) : null}
      {title ? (
        <Text
          id={id && `${id}-title`}
          type={Text.types.Button2}
          style={[isBold && look.boldTitle, !isActive && look.grayTitle]}
        >
          {title}
        </Text>
      ) : null}
    </Touchable>
  )
}
