import { Popover } from '@vimble/packages/insights/Popover'
import { type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Touchable } from '../press/Touchable'

interface TooltipProps {
  tip: string
  /** What screen readers hear in the place of the tip. Texts that are pressed belong into it. */
  label?: string
  /** What is pressed, such as an icon. */
  children: ReactNode
  style?: StyleProp<ViewStyle>
}

/** Explains something at a press. */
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

// The tip points at the middle of what is pressed, which is no wider than its content.
const styles = StyleSheet.create({ content: { alignItems: 'flex-start' } })
