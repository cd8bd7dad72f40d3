import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode, useState } from 'react'
import { View, type ViewProps } from 'react-native'

export interface AccordionGroupProps extends ViewProps {
  /** "single" closes the open item when another one is opened. */
  behavior?: 'single' | 'multiple'
  /** Values of the items that are open initially. */
  defaultOpenItems?: string[]
  /** Called on every press, with the values of the open items. */
  onChange?: (openItems: string[]) => void
}

type Item = ReactElement<{ value?: string | null; expanded?: boolean; children?: ReactNode }>
type Header = ReactElement<{ onPress?: () => void }>

function isHeader(child: ReactNode): child is Header {
  if (!isValidElement(child) || typeof child.type === 'string') return false
  return (child.type as { displayName?: string }).displayName === 'Accordion.Header'
}

/** Group of accordion items. A press on an item's header opens or closes the item. */
export function AccordionGroup({
  behavior = 'single',
  defaultOpenItems = [],
  onChange,
  children,
  ...rest
}: AccordionGroupProps) {
  const [openItems, setOpenItems] = useState(() => new Set(defaultOpenItems))

  const toggle = (value: string) => {
    const next = new Set(behavior === 'single' ? [] : openItems)
    if (openItems.has(value)) next.delete(value)
    else next.add(value)
    setOpenItems(next)
    onChange?.([...next])
  }

  const items = Children.toArray(children).map((child, position) => {
    if (!isValidElement(child)) return child
    const item = child as Item
    const value = item.props.value ?? `accordion-${position}`
    const parts = Children.toArray(item.props.children).map(part =>
      isHeader(part) ? cloneElement(part, { onPress: () => toggle(value) }) : part
    )
    return cloneElement(item, {
      key: value,
      value,
      expanded: openItems.has(value),
      children: parts.length === 1 ? parts[0] : parts
    })
  })

  return <View {...rest}>{items}</View>
}
AccordionGroup.displayName = 'AccordionGroup'
