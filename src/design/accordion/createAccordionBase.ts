import { createFamilyContext } from '../foundation/createFamilyContext'
import type { Foundation } from '../foundation/createFoundation'

/** What an item tells its parts. */
export interface AccordionState {
  expanded?: boolean
  disabled: boolean
  bold: boolean
}

/** What the accordion of a package and its parts stand on. */
export function createAccordionBase(foundation: Foundation) {
  const [AccordionProvider, useAccordion] = createFamilyContext<AccordionState>(
    "Component must be wrapped within Vimble's Accordion"
  )
  return { ...foundation, AccordionProvider, useAccordion }
}

export type AccordionBase = ReturnType<typeof createAccordionBase>
