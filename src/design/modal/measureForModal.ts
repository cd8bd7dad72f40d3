import { columnLeft } from '@platform/appColumn'
import { StatusBar, type View } from 'react-native'

/**
 * Tells where a view stands in a `ModalWindow`. On Android that begins at the top of the screen, and places in the
 * window count from below the status bar.
 */
export const measureForModal = (view: View | null, tell: Parameters<View['measureInWindow']>[0]) =>
  view?.measureInWindow((x, y, width, height) =>
    tell(x - columnLeft(), y + (StatusBar.currentHeight ?? 0), width, height)
  )
