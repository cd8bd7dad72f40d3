import type { DragToRerrangeProps } from '@vimble/drag/DragToRerrange'
import { createContext } from 'react'

/** The scrollable list around a grid. It scrolls when a tile is dragged to its edge. */
export const ScrollParent = createContext<Pick<DragToRerrangeProps, 'scrollRef' | 'scrollValue'>>({})
