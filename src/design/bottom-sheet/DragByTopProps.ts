import type { ReactElement } from 'react'

export interface DragByTopProps {
  isDraggable: boolean
  /** `onBegin`, `onMove` and `onEnd` run on the UI thread. */
  onBegin: () => void
  onMove: (translationY: number) => void
  onEnd: () => void
  /** A single animated view. */
  children: ReactElement
}
