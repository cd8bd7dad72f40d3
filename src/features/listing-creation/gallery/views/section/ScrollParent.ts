import type { DragToRerrangeProps } from '@vimble/drag/DragToRerrange'
import { createContext } from 'react'

/** The list in which a grid lies. It scrolls while a tile is dragged to its edge. */
export const ScrollParent = createContext<Pick<DragToRerrangeProps, 'scrollRef' | 'scrollValue'>>({})
