import { useEffect } from 'react'
import type { StyleProp, ViewProps, ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import type { Foundation } from '../foundation/createFoundation'
import { ChevronDownSmallOutline } from '../icons/ChevronDownSmallOutline'
import { iconColor } from '../text-field/colorRules'
import type { FieldContext } from '../text-field/FieldContext'
import { ICON_SIZE } from '../text-field/iconSize'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'

interface IconArrowProps extends Omit<ViewProps, 'style'> {
  style?: StyleProp<ViewStyle>
}

const CLOSED = '0deg'
const OPEN = '-180deg'
const place = themedStyle(({ spacing }: Vimble): ViewStyle => ({ marginVertical: spacing('x3') }))

/** Creates the chevron at the end of the row, which points up while the list is open. */
export function createIconArrow({ useVimble }: Foundation, useTextField: () => FieldContext) {
  function SelectFieldIconArrow({ style, ...rest }: IconArrowProps) {
    const vimble = useVimble()
    const field = useTextField()
    const isOpen = field.expanded === true
    const angle = useSharedValue(CLOSED)
    const rotatedStyle = useAnimatedStyle(() => ({ transform: [{ rotate: angle.value }] }))

    useEffect(() => {
      angle.value = withTiming(isOpen ? OPEN : CLOSED, { duration: 300 })
    }, [angle, isOpen])

    return (
      <Animated.View {...rest} style={[place(vimble), rotatedStyle, style]}>
        <ChevronDownSmallOutline width={ICON_SIZE} height={ICON_SIZE} fill={vimble.color(iconColor(field))} />
      </Animated.View>
    )
  }
  SelectFieldIconArrow.displayName = 'SelectField.InputLayout.IconArrow'

  // Both spellings are in use.
  return { SelectFieldIconArrow, SelectFiledIconArrow: SelectFieldIconArrow }
}
