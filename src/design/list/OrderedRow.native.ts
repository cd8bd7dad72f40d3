import type { ComponentType } from 'react'

/** Phones read a screen from top to bottom, whatever the order of its views: the list's own rows will do. */
export const OrderedRow: ComponentType | undefined = undefined
