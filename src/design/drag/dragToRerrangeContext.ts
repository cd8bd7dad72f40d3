import { createContext, use } from 'react'
import type { Manager } from './Manager'

export const dragToRerrangeContext = createContext<Manager | undefined>(undefined)

export function useDragManager(): Manager {
  const manager = use(dragToRerrangeContext)
  if (!manager) throw new Error('A Draggable stands in a DragToRerrange.')
  return manager
}
