import { View, type ViewProps } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { type AccordionState, createAccordionBase } from './createAccordionBase'
import { createAccordionHeader } from './createAccordionHeader'
import { createAccordionPanel } from './createAccordionPanel'

/** Props of an accordion item, which is opened and closed by an `AccordionGroup` or by the screen. */
export interface AccordionProps extends ViewProps, Partial<AccordionState> {
  hasDivider?: boolean
  /** Identifies the item within its group. */
  value?: string
}

export function createAccordion(foundation: Foundation) {
  const base = createAccordionBase(foundation)
  const { AccordionProvider, useAccordion, Divider } = base

  const Root = ({
    expanded,
    disabled = false,
    bold = false,
    hasDivider = false,
    value: _,
    children,
    ...rest
  }: AccordionProps) => (
    <AccordionProvider expanded={expanded} disabled={disabled} bold={bold}>
      <View {...rest}>
        {children}
        {hasDivider && <Divider />}
      </View>
    </AccordionProvider>
  )

  const Accordion = withStaticProperties(Root, {
    Header: createAccordionHeader(base),
    Panel: createAccordionPanel(base),
    displayName: 'Accordion'
  })
  return { Accordion, useAccordion }
}
