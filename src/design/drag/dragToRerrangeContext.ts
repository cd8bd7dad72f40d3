import { createContext, use } from 'react'
import type { Manager } from './Manager'

export const dragToRerrangeContext = createContext<Manager | undefined>(undefined)

export function useDragManager(): Manager {
  const manager = use(dragToRerrangeContext)
  if (!manager) throw new Error('Draggable must be used within DragToRerrange.')
  return manager
}
