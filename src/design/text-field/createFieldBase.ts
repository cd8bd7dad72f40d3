import type { ComponentType } from 'react'
import type { BadgeCountProps } from '../badge/createBadgeMarks'
import type { Foundation } from '../foundation/createFoundation'
import { createFieldContext } from './FieldContext'

export interface FieldDifferences {
  /** The row's corners follow the theme's forms, whatever stands in it. */
  themedCorners?: boolean
  /** The input stands in the middle of its row, and the row reports a press before it focuses the input. */
  centred?: boolean
}

/** What the parts of one package's fields are written on. */
export const createFieldBase = (
  foundation: Foundation,
  BadgeCount: ComponentType<BadgeCountProps>,
  differences: FieldDifferences = {}
) => ({
  ...foundation,
  BadgeCount,
  ...createFieldContext(),
  ...differences
})

export type FieldBase = ReturnType<typeof createFieldBase>
