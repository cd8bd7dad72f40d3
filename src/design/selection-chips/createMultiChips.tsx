import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import { SelectionProvider, useSelection } from '../selection/SelectionContext'
import { usePressableState } from '../surface/pressableState'
import type { ControlProps } from '../surface/SurfaceProps'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { chipColors, chipFrame, chipHitSlop } from './chipFrame'
import { createChipParts } from './createChipParts'

export interface MultiChipsProps
  extends ControlProps<'backgroundColor' | 'borderColor' | 'borderWidth' | 'borderRadius'> {
  checked?: boolean
  /** Called with the value before the press, not the new one. */
  onSelectionChange?: (choice: { checked: boolean }) => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Creates a chip that is toggled on its own. For a multiple selection, screens show several in a row. */
export function createMultiChips(foundation: Foundation) {
  const { useVimble, Surface } = foundation
  const { Label, Icon } = createChipParts(foundation, useSelection)

  const Root = ({ checked, onSelectionChange, style, children, ...rest }: MultiChipsProps) => {
    const { props, state } = usePressableState({
      role: 'checkbox',
      'aria-checked': Boolean(checked),
      hitSlop: chipHitSlop,
      ...rest,
      ...chipFrame(useVimble(), style),
      ...chipColors(Boolean(checked)),
      onPress: () => onSelectionChange?.({ checked: Boolean(checked) })
    })
    return (
      <Surface.Pressable {...props}>
        <SelectionProvider checked={checked} state={state}>
          {children}
        </SelectionProvider>
      </Surface.Pressable>
    )
  }

  const MultiChips = withStaticProperties(Root, {
    Label: withStaticProperties(Label, { displayName: 'MultiChips.Label' }),
    Icon: withStaticProperties(Icon, { displayName: 'MultiChips.Icon' }),
    displayName: 'MultiChips'
  })
  return { MultiChips, useSelection }
}
