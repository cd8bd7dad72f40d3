import type { PropsWithChildren } from 'react'
import type { Foundation } from '../foundation/createFoundation'
import { ChoiceGroup, useChoiceKeys } from '../selection/controlKeys'
import {
  type Selection,
  SelectionProvider,
  SelectionViewProvider,
  useSelection,
  useSelectionView
} from '../selection/SelectionContext'
import { usePressableState } from '../surface/pressableState'
import type { ControlProps } from '../surface/SurfaceProps'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { chipColors, chipFrame, chipHitSlop } from './chipFrame'
import { type ChipIconProps, createChipParts } from './createChipParts'

export interface SingleChipsProps<Value> {
  /** Value of the selected chip, compared by identity. */
  value?: Value
  /** Called with the value of the pressed chip, even if it is already selected. */
  onSelectionChange?: (choice: { value: Value }) => void
  disabled?: boolean
}

export interface SingleChipsViewProps
  extends ControlProps<'backgroundColor' | 'borderColor' | 'borderWidth' | 'borderRadius'> {
  value?: unknown
}

/** Creates a group of chips, one of which is selected. The screen lays out the chips. */
export function createSingleChips(foundation: Foundation) {
  const { useVimble, Surface, defaultTestIDs } = foundation
  const { Label, Icon } = createChipParts(foundation, useSelectionView)
  const defaultTestID = defaultTestIDs ? 'vimble-chip' : undefined

  const SingleSelectionComponent = <Value,>({ children, ...group }: PropsWithChildren<SingleChipsProps<Value>>) => (
    <SelectionProvider {...(group as Selection)}>
      <ChoiceGroup>{children}</ChoiceGroup>
    </SelectionProvider>
  )

  const Chip = ({ value, disabled, style, children, testID = defaultTestID, ...rest }: SingleChipsViewProps) => {
    const group = useSelection()
    const checked = value === group.value
    const { props, state } = usePressableState({
      role: 'radio',
      'aria-checked': checked,
      hitSlop: chipHitSlop,
      ...useChoiceKeys(),
      ...rest,
      ...chipFrame(useVimble(), style),
      ...chipColors(checked),
      testID,
      disabled: group.disabled || disabled,
      onPress: () => group.onSelectionChange?.({ value })
    })
    return (
      <Surface.Pressable {...props}>
        <SelectionViewProvider state={state} value={value} checked={checked}>
          {children}
        </SelectionViewProvider>
      </Surface.Pressable>
    )
  }

  const View = withStaticProperties(Chip, {
    Label: withStaticProperties(Label, { displayName: 'SingleChips.View.Label' }),
    PrefixIcon: withStaticProperties(Icon, { displayName: 'SingleChips.View.PrefixIcon' }),
    SuffixIcon: withStaticProperties((props: ChipIconProps) => <Icon {...props} />, {
      displayName: 'SingleChips.View.SuffixIcon'
    }),
    displayName: 'SingleChips.View'
  })
  const SingleChips = withStaticProperties(SingleSelectionComponent, { View, displayName: 'SingleChips' })
  return { SingleChips, useSelection, useSelectionView }
}
