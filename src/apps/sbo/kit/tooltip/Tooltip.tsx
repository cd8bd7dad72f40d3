import { Popover } from '@vimble/packages/insights/Popover'
import { type ReactNode, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Touchable } from '../press/Touchable'

interface TooltipProps {
  tip: string
  /** What is pressed, such as an icon. */
  children: ReactNode
  style?: StyleProp<ViewStyle>
}

/** Explains something at a press. */
export function Tooltip({ tip, children, style }: TooltipProps) {
  const [isVisible, setVisible] = useState(false)
  return (
    <Popover
      isVisible={isVisible}
      text={tip}
      withoutActionButton
      closeOnClickOutside
      onDismiss={() => setVisible(false)}
    >
      <Touchable aria-label={tip} hitSlop={12} style={style} onPress={() => setVisible(true)}>
        {children}
      </Touchable>
    </Popover>
  )
}
