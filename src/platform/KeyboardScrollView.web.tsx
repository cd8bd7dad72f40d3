import { type LayoutChangeEvent, ScrollView } from 'react-native'
import type { KeyboardScrollViewProps } from './KeyboardScrollViewProps'

/** What rises with the keyboard takes room from the view, and may cover the field in use. */
function keepFieldInSight(view: Element) {
  const field = document.activeElement
  if (!field?.matches('input, textarea') || !view.contains(field)) return
  const [frame, place] = [view.getBoundingClientRect(), field.getBoundingClientRect()]
  if (place.top < frame.top || place.bottom > frame.bottom) field.scrollIntoView({ block: 'center' })
}

/** Browsers keep the field in use above the keyboard by themselves. */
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
