import { createContext, type RefObject, use } from 'react'
import { webProps } from '../foundation/webProps'

/** Texts for screen readers about items and their moves. */
export interface MoveTexts {
  /** Names an item by its place, such as "Photo 2". */
  item: (place: number) => string
  earlier: string
  later: string
  /** Describes an item's place after a move. */
  place: (place: number, count: number) => string
}

export interface Moves extends Pick<MoveTexts, 'earlier' | 'later'> {
  /** The control that represents the item. */
  control: RefObject<null>
  label: string
  move: (step: 1 | -1) => void
}

/** Undefined for items that can't be moved. */
export const movesContext = createContext<Moves | undefined>(undefined)

/**
 * Returns the props of the control that represents its `Draggable`. With them, keyboards and screen readers can move
 * the item.
 */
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
    ...webProps({ 'aria-keyshortcuts': 'Shift+ArrowLeft Shift+ArrowRight' })
  }
}
