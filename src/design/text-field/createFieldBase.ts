import type { ComponentType } from 'react'
import type { BadgeCountProps } from '../badge/createBadgeMarks'
import { createFamilyContext } from '../foundation/createFamilyContext'
import type { Foundation } from '../foundation/createFoundation'
import type { FieldContext } from './FieldContext'

export interface FieldDifferences {
  /** Takes the row's corner radius from the theme. By default, the radius depends on whether the input is multiline. */
  themedCorners?: boolean
  /** Centres the input in its row. Also, a press on the row calls `onPress` before it focuses the input, not after. */
  centred?: boolean
}

/** Creates the context and hooks that a design package's fields share with their parts. */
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
