import type { ComponentType } from 'react'
import type { BadgeCountProps } from '../badge/createBadgeMarks'
import { createFamilyContext } from '../foundation/createFamilyContext'
import type { Foundation } from '../foundation/createFoundation'
import type { FieldContext } from './FieldContext'

export interface FieldDifferences {
  /** The row's corners follow the theme's forms, whatever stands in it. */
  themedCorners?: boolean
  /** The input stands in the middle of its row, and the row reports a press before it focuses the input. */
  centred?: boolean
}

/** What the parts of one package's fields are written on. */
export function createFieldBase(
  foundation: Foundation,
  BadgeCount: ComponentType<BadgeCountProps>,
  differences: FieldDifferences = {}
) {
  const [TextFieldProvider, useTextField, useSurroundingField] = createFamilyContext<FieldContext>(
    "Component must be wrapped within Vimble's TextField"
  )
  return { ...foundation, BadgeCount, TextFieldProvider, useTextField, useSurroundingField, ...differences }
}

export type FieldBase = ReturnType<typeof createFieldBase>
