import { createContext, type RefObject, use } from 'react'
import { webProps } from '../foundation/webProps'

/** Screen-reader texts for moving items. */
export interface MoveTexts {
  /** Names an item by its position, such as "Photo 2". */
  item: (place: number) => string
  earlier: string
  later: string
  /** Describes an item's position after a move. */
  place: (place: number, count: number) => string
}

export interface Moves extends Pick<MoveTexts, 'earlier' | 'later'> {
  /** Ref to the control that keyboards and screen readers use to move the item. */
  control: RefObject<null>
  label: string
  move: (step: 1 | -1) => void
}

/** Undefined for items that can't be moved. */
export const movesContext = createContext<Moves | undefined>(undefined)

/**
 * Returns props for the focusable control inside a `Draggable`. With these props, the item can be moved by keyboard or
 * with a screen reader.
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
