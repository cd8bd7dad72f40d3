import { type LayoutChangeEvent, ScrollView } from 'react-native'
import type { KeyboardScrollViewProps } from './KeyboardScrollViewProps'

/**
 * Scrolls to the focused field if it is hidden. A footer that rises with the keyboard makes the view smaller, and may
 * then cover the field.
 */
function keepFieldVisible(view: Element) {
  const field = document.activeElement
  if (!field?.matches('input, textarea') || !view.contains(field)) return
  const [viewBox, fieldBox] = [view.getBoundingClientRect(), field.getBoundingClientRect()]
  if (fieldBox.top < viewBox.top || fieldBox.bottom > viewBox.bottom) field.scrollIntoView({ block: 'center' })
}

/** Browsers keep the focused field above the keyboard themselves. */
export const KeyboardScrollView = ({
  bottomOffset: _,
  disableScrollOnKeyboardHide: _hide,
  onLayout,
  ...rest
}: KeyboardScrollViewProps) => (
  <ScrollView
    {...rest}
    onLayout={(event: LayoutChangeEvent) => {
      onLayout?.(event)
      keepFieldVisible((event.nativeEvent as unknown as { target: Element }).target)
    }}
  />
)
