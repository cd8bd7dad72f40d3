import { injectViewId } from '@platform/react/injectViewId'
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
  const { quickFilter: styles } = useTheme()
  return (
    <Touchable
      id={id}
      hitSlop={6}
      style={[styles.container, containerStyle, !isActive && styles.grayContainer]}
      onPress={onPress}
    >
      {iconName ? (
        <IconDorvelle
          name={iconName}
          {...injectViewId(id && `${id}-icon`)}
          style={[styles.icon, iconStyle, !isActive && [styles.grayTitle, inactiveIconStyle]]}
        />
      ) : null}
      {title ? (
        <Text
          id={id && `${id}-title`}
          type={Text.types.Button2}
          style={[isBold && styles.boldTitle, !isActive && styles.grayTitle]}
        >
          {title}
        </Text>
      ) : null}
    </Touchable>
  )
}
