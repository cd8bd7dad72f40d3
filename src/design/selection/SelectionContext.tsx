import { createFamilyContext } from '../foundation/createFamilyContext'
import type { PressableState } from '../surface/pressableState'

/** What a group of chips or tiles tells its items, and a chip or tile that stands alone tells its parts. */
export interface Selection {
  /** Of the chosen item, which is found by identity. */
  value?: unknown
  onSelectionChange?: (choice: { value: unknown }) => void
  disabled?: boolean
  checked?: boolean
  state?: PressableState
}

/** What an item of a group tells its parts. */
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
