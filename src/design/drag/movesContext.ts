import { createContext, type RefObject, use } from 'react'
import { inBrowser } from '../foundation/inBrowser'

/** What screen readers say of items and their moves. */
export interface MoveTexts {
  /** Names an item by its place, such as "Photo 2". */
  item: (place: number) => string
  earlier: string
  later: string
  /** Where an item is after a move. */
  place: (place: number, count: number) => string
}

export interface Moves extends Pick<MoveTexts, 'earlier' | 'later'> {
  /** What stands for the item. */
  control: RefObject<null>
  label: string
  move: (step: 1 | -1) => void
}

/** Without moves, the item keeps its place. */
export const movesContext = createContext<Moves | undefined>(undefined)

/** For the one control in a `Draggable` that stands for the item: by it, keys and screen readers move the item. */
export function useMoves() {
  const moves = use(movesContext)
  if (!moves) return
  const { control, label, earlier, later, move } = moves
  return {
    ref: control,
    'aria-label': label,
    accessibilityActions: [
      { name: 'earlier', label: earlier },
      { name: 'later', label: later }
    ],
    onAccessibilityAction: ({ nativeEvent }: { nativeEvent: { actionName: string } }) =>
      move(nativeEvent.actionName === 'earlier' ? -1 : 1),
    ...inBrowser({ 'aria-keyshortcuts': 'Shift+ArrowLeft Shift+ArrowRight' })
  }
}
