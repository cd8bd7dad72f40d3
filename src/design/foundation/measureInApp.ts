import { columnLeft } from '@platform/appColumn'
import { StatusBar, type View } from 'react-native'

/** Position and size of an element in the app. */
export interface Place {
  x: number
  y: number
  width: number
  height: number
}

/** Measures a view from the top of the screen, as in a `ModalWindow`, or else from below Android's status bar. */
export const measureInApp = (view: View | null, onMeasured: (place: Place) => void, isFromTop = true) =>
  view?.measureInWindow((x, y, width, height) =>
    onMeasured({ x: x - columnLeft(), y: y + ((isFromTop && StatusBar.currentHeight) || 0), width, height })
  )
