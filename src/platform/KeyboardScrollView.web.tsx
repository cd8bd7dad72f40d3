import { type LayoutChangeEvent, ScrollView } from 'react-native'
import type { KeyboardScrollViewProps } from './KeyboardScrollViewProps'

/** A footer that rises with the keyboard shrinks the view, and may then cover the focused field. */
function keepFieldInSight(view: Element) {
  const field = document.activeElement
  if (!field?.matches('input, textarea') || !view.contains(field)) return
  const [frame, place] = [view.getBoundingClientRect(), field.getBoundingClientRect()]
  if (place.top < frame.top || place.bottom > frame.bottom) field.scrollIntoView({ block: 'center' })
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
      keepFieldInSight((event.nativeEvent as unknown as { target: Element }).target)
    }}
  />
)
