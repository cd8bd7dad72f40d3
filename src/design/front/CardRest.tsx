import { createContext, type ReactNode, use, useState } from 'react'
import { PressRest } from './PressRest'

/** How often the cards of the list have changed places. */
const movesContext = createContext(0)

interface MovingCardsProps {
  /** What the list shows. */
  rows: readonly { id: unknown }[]
  children: ReactNode
}

/** Stands around a list, and tells each `CardRest` in it when cards have changed places. */
export function MovingCards({ rows, children }: MovingCardsProps) {
  const [drawn, setDrawn] = useState({ rows, moves: 0 })
  if (drawn.rows !== rows) {
    // Further pages move nothing.
    const isMoved = drawn.rows.some(({ id }, index) => rows[index]?.id !== id)
    setDrawn({ rows, moves: drawn.moves + Number(isMoved) })
  }
  return <movesContext.Provider value={drawn.moves}>{children}</movesContext.Provider>
}

interface CardRestProps {
  /** The buttons rest when they have just come up, too. */
  atFirst?: boolean
}

/** Lies over the buttons of a list's card: what comes up under a finger when cards change places was not meant. */
export function CardRest({ atFirst = false }: CardRestProps) {
  const moves = use(movesContext)
  return (atFirst || moves > 0) && <PressRest of={moves} />
}
