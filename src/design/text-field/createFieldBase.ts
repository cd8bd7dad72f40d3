import type { ComponentType } from 'react'
import type { BadgeCountProps } from '../badge/createBadgeMarks'
import { createFamilyContext } from '../foundation/createFamilyContext'
import type { Foundation } from '../foundation/createFoundation'
import type { FieldContext } from './FieldContext'

export interface FieldDifferences {
  /** Takes the row's corner radius from the theme, even if the input has only one line. */
  themedCorners?: boolean
  /** Centres the input in its row. The row then calls `onPress` before it focuses the input, not after. */
  centred?: boolean
}

/** Creates what the parts of a package's fields share. */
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
