import type { ReactNode } from 'react'
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import { selectedProps } from '../foundation/selectedProps'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'

export interface SelectFieldItemProps extends Omit<PressableProps, 'style' | 'children'> {
  value: string
  /** Whether this option is selected. */
  isActive?: boolean
  /** Shown instead of the value. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

const row = themedStyle(
  ({ spacing, color }: Vimble, isActive: boolean): ViewStyle => ({
    paddingVertical: spacing('x3'),
    paddingHorizontal: spacing('x4'),
    backgroundColor: isActive ? color('fill/neutral/primary') : undefined
  })
)

/** Creates an option of the list. */
export function createSelectFieldItem({ useVimble, Text }: Foundation) {
  const SelectFieldItem = ({ value, isActive = false, children, style, ...rest }: SelectFieldItemProps) => (
    <Pressable
      role="button"
      aria-label={value}
      {...selectedProps(isActive)}
      {...rest}
      style={[row(useVimble(), isActive), style]}
    >
      {children ?? <Text typography="caption/xs">{value}</Text>}
    </Pressable>
  )
  return SelectFieldItem
}
