import type { ComponentType } from 'react'

/** Phones don't need this, because their screen readers go from top to bottom, whatever the order of the views. */
export const OrderedRow: ComponentType | undefined = undefined
