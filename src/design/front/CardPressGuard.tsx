import { createContext, use, useRef } from 'react'
import { PressGuard } from './PressGuard'

/** Counter that increases whenever cards of the surrounding list move to another position. */
export const CardMoves = createContext(0)

/**
 * Returns a counter that increases whenever cards of a list move to another position, even while the list isn't shown.
 */
export function useCardMoves(rows: readonly { id: unknown }[]): number {
  const renderedRows = useRef(rows)
  const moves = useRef(0)
  if (renderedRows.current !== rows) {
    // Compare only the rows rendered so far, because loading another page of results doesn't move any cards.
    if (renderedRows.current.some(({ id }, index) => rows[index]?.id !== id)) moves.current += 1
    renderedRows.current = rows
  }
  return moves.current
}

interface CardPressGuardProps {
  /** Blocks the buttons when they first appear, not only after cards have moved. */
  startsBlocked?: boolean
}

/**
 * Blocks a card's buttons for a moment after cards have moved, so that the agent doesn't press a button of the wrong
 * card.
 */
export function CardPressGuard({ startsBlocked = false }: CardPressGuardProps) {
  const moves = use(CardMoves)
  return (startsBlocked || moves > 0) && <PressGuard resetKey={moves} />
}
