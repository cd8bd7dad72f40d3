import { createContext, use, useRef } from 'react'
import { PressRest } from './PressRest'

/** Tells each `CardRest` in a list how often its cards have changed places. */
export const CardMoves = createContext(0)

/** Counts how often the cards of these rows change places, also while something else stands where the list was. */
export function useCardMoves(rows: readonly { id: unknown }[]): number {
  const drawn = useRef(rows)
  const moves = useRef(0)
  if (drawn.current !== rows) {
    // Further pages move nothing.
    if (drawn.current.some(({ id }, index) => rows[index]?.id !== id)) moves.current += 1
    drawn.current = rows
  }
  return moves.current
}

interface CardRestProps {
  /** The buttons rest when they have just come up, too. */
  atFirst?: boolean
}

/** Lies over the buttons of a list's card: what comes up under a finger when cards change places was not meant. */
export function CardRest({ atFirst = false }: CardRestProps) {
  const moves = use(CardMoves)
  return (atFirst || moves > 0) && <PressRest of={moves} />
}
