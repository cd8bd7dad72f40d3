/*
 * Builds the kelvaro accordion and hook, and re-exports the ready-made AccordionGroup.
 */
import { createAccordion } from '../../accordion/createAccordion'
import { packages } from '../table'

export { AccordionGroup } from '../../accordion/AccordionGroup'
export const { Accordion, useAccordion } = createAccordion(packages.kelvaro)
