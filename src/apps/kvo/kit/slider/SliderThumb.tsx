import { sliderProps } from '@vimble/foundation/sliderProps'
import { webProps } from '@vimble/foundation/webProps'
import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

interface SliderThumbProps {
  label?: string
  text?: string
  value: number
  min: number
  max: number
  enabled: boolean
  moveBy: (steps: number) => void
  style: StyleProp<ViewStyle>
  children: ReactNode
}

const keys: Record<string, number> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY
}

/** Makes a marker usable by keyboard and screen reader. */
export const SliderThumb = ({ label, text, value, min, max, enabled, moveBy, style, children }: SliderThumbProps) => (
  <View
    {...sliderProps}
    accessible
    aria-label={label}
    aria-disabled={!enabled}
    aria-valuemin={min}
    aria-valuemax={max}
    aria-valuenow={value}
    aria-valuetext={text}
    accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
    onAccessibilityAction={({ nativeEvent }) => enabled && moveBy(nativeEvent.actionName === 'increment' ? 1 : -1)}
    {...webProps({
      tabIndex: enabled ? 0 : -1,
      onKeyDown: (event: KeyboardEvent) => {
        const steps = keys[event.key]
        if (!steps || !enabled || event.altKey || event.metaKey) return
        event.preventDefault()
        moveBy(steps)
      }
    })}
    style={style}
  >
    {children}
  </View>
)
