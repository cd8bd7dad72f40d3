import { createFamilyContext } from '../foundation/createFamilyContext'
import type { Foundation } from '../foundation/createFoundation'

/** State that an accordion item shares with its parts. */
export interface AccordionState {
  expanded?: boolean
  disabled: boolean
  bold: boolean
}

/** Creates what a package's accordion and its parts share. */
export function createAccordionBase(foundation: Foundation) {
  const [AccordionProvider, useAccordion] = createFamilyContext<AccordionState>(
    "Component must be wrapped within Vimble's Accordion"
  )
  return { ...foundation, AccordionProvider, useAccordion }
}

export type AccordionBase = ReturnType<typeof createAccordionBase>
