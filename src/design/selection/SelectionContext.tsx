import { createFamilyContext } from '../foundation/createFamilyContext'
import type { PressableState } from '../surface/pressableState'

/** State that a group of chips or tiles shares with its items, or a single chip or tile with its parts. */
export interface Selection {
  /** Value of the selected item, compared by identity. */
  value?: unknown
  onSelectionChange?: (choice: { value: unknown }) => void
  disabled?: boolean
  checked?: boolean
  state?: PressableState
}

/** State that an item of a group shares with its parts. */
export interface SelectionView {
  value?: unknown
  checked?: boolean
  state?: PressableState
}

export const [SelectionProvider, useSelection] = createFamilyContext<Selection>(
  'useSelection must be used within a Selection'
)

export const [SelectionViewProvider, useSelectionView] = createFamilyContext<SelectionView>(
  'useSelectionView must be used within a SelectionView'
)
