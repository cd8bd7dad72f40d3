import type { ReactElement } from 'react'

export interface DragByTopProps {
  isDraggable: boolean
  /** These run on the animation thread. */
  onBegin: () => void
  onMove: (translationY: number) => void
  onEnd: () => void
  /** One animated view. */
  children: ReactElement
}
