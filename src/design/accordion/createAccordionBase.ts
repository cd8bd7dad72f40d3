import { createFamilyContext } from '../foundation/createFamilyContext'
import type { Foundation } from '../foundation/createFoundation'

/** State that an accordion item shares with its parts. */
export interface AccordionState {
  expanded?: boolean
  disabled: boolean
  bold: boolean
}

/** Creates the context that a design package's accordion shares with its parts. */
export function createAccordionBase(foundation: Foundation) {
  const [AccordionProvider, useAccordion] = createFamilyContext<AccordionState>(
    "Component must be wrapped within Vimble's Accordion"
  )
  return { ...foundation, AccordionProvider, useAccordion }
}

export type AccordionBase = ReturnType<typeof createAccordionBase>
