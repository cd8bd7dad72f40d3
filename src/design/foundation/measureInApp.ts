import { columnLeft } from '@platform/react/appColumn'
import { StatusBar, type View } from 'react-native'

/** Position and size of an element in the app. */
export interface Place {
  x: number
  y: number
  width: number
  height: number
}

/**
 * Measures the position and size of a view. The position is relative to the top of the screen, where a `ModalWindow`
 * starts, or, if `isFromTop` is false, to the lower edge of Android's status bar.
 */
export const measureInApp = (view: View | null, onMeasured: (place: Place) => void, isFromTop = true) =>
  view?.measureInWindow((x, y, width, height) =>
    onMeasured({ x: x - columnLeft(), y: y + ((isFromTop && StatusBar.currentHeight) || 0), width, height })
  )
