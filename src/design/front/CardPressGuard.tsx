import { createContext, use, useRef } from 'react'
import { PressGuard } from './PressGuard'

/** How often the cards of the surrounding list have changed places. */
export const CardMoves = createContext(0)

/** Counts how often the cards of these rows change places, even while something else is shown instead of the list. */
export function useCardMoves(rows: readonly { id: unknown }[]): number {
  const renderedRows = useRef(rows)
  const moves = useRef(0)
  if (renderedRows.current !== rows) {
    // Further pages don't move any cards.
    if (renderedRows.current.some(({ id }, index) => rows[index]?.id !== id)) moves.current += 1
    renderedRows.current = rows
  }
  return moves.current
}

interface CardPressGuardProps {
  /** Also blocks the buttons when they first appear. */
  startsBlocked?: boolean
}

/** Blocks a card's buttons for a moment after cards have changed places, so that no wrong one is pressed. */
export function CardPressGuard({ startsBlocked = false }: CardPressGuardProps) {
  const moves = use(CardMoves)
  return (startsBlocked || moves > 0) && <PressGuard resetKey={moves} />
}
