import { Popover } from '@vimble/packages/insights/Popover'
import { type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Touchable } from '../press/Touchable'

interface TooltipProps {
  tip: string
  /** Label for screen readers. Defaults to the tip. Should include any text in `children`. */
  label?: string
  /** The element to press, such as an icon. */
  children: ReactNode
  style?: StyleProp<ViewStyle>
}

/** Shows a tip when its children are pressed. */
export function Tooltip({ tip, label = tip, children, style }: TooltipProps) {
  const [isVisible, setVisible] = useState(false)
  const hide = () => setVisible(false)
  return (
    <View style={[styles.content, style]}>
      <Popover isVisible={isVisible} text={tip} withoutActionButton closeOnClickOutside onDismiss={hide}>
        <Touchable aria-label={label} hitSlop={12} onPress={() => setVisible(true)}>
          {children}
        </Touchable>
      </Popover>
    </View>
  )
}

// Don't stretch the children, because the tooltip points to their centre.
const styles = StyleSheet.create({ content: { alignItems: 'flex-start' } })
