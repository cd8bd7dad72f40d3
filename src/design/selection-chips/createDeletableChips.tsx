import type { PropsWithChildren } from 'react'
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native'
import { a11yLabel } from '../foundation/a11yLabel'
import type { Foundation } from '../foundation/createFoundation'
import { CloseXCircleRemoveOutline } from '../icons/CloseXCircleRemoveOutline'
import { choiceBorder } from '../selection/choiceRules'
import { rowBackground } from '../selection/rowRules'
import {
  type Selection,
  SelectionProvider,
  SelectionViewProvider,
  useSelection,
  useSelectionView
} from '../selection/SelectionContext'
import { HIT_SLOP } from '../selection/sizes'
import { HitArea } from '../surface/HitArea'
import { usePressableState } from '../surface/pressableState'
import type { ControlProps } from '../surface/SurfaceProps'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { chipFrame } from './chipFrame'
import { createChipParts } from './createChipParts'

export interface DeletableChipsProps<Value> {
  /** Called with the value of the chip whose close button was pressed. The screen then has to remove the chip. */
  onSelectionChange?: (choice: { value: Value }) => void
  disabled?: boolean
}

export interface DeletableChipsViewProps
  extends ControlProps<'backgroundColor' | 'borderColor' | 'borderWidth' | 'borderRadius'> {
  value?: unknown
}

// Only the chip's close button is a control, not the chip itself.
const frameOfButton = { role: 'group', accessible: false, tabIndex: -1 } as const

export function createDeletableChips(foundation: Foundation) {
  const { useVimble, Surface } = foundation
  const { Label, Icon } = createChipParts(foundation, useSelectionView)

  const DeletableChipsComponent = <Value,>({ children, ...group }: PropsWithChildren<DeletableChipsProps<Value>>) => (
    <SelectionProvider {...(group as Selection)}>{children}</SelectionProvider>
  )

  const DeletableChipsIconClose = ({ testID = 'icon-close-id', ...rest }: TouchableOpacityProps) => (
    <TouchableOpacity role="button" aria-label={a11yLabel('remove')} hitSlop={HIT_SLOP} testID={testID} {...rest}>
      <Icon>
        <CloseXCircleRemoveOutline />
      </Icon>
      <HitArea slop={HIT_SLOP} />
    </TouchableOpacity>
  )

  const Chip = ({ value, disabled, style, children, ...rest }: DeletableChipsViewProps) => {
    const group = useSelection()
    const { props, state } = usePressableState({
      ...frameOfButton,
      ...rest,
      ...chipFrame(useVimble(), [style, styles.untouchable]),
      disabled: group.disabled || disabled,
      backgroundColor: rowBackground,
      borderColor: state => choiceBorder({ state }),
      onPress: undefined
    })
    return (
      <Surface.Pressable {...props}>
        <SelectionViewProvider state={state} value={value}>
          {children}
          <DeletableChipsIconClose
            disabled={state.disabled}
            onPress={() => group.onSelectionChange?.({ value })}
            onFocus={props.onFocus as TouchableOpacityProps['onFocus']}
            onBlur={props.onBlur as TouchableOpacityProps['onBlur']}
          />
        </SelectionViewProvider>
      </Surface.Pressable>
    )
  }

  const View = withStaticProperties(Chip, {
    Label: withStaticProperties(Label, { displayName: 'DeletableChips.View.Label' }),
    Icon: withStaticProperties(Icon, { displayName: 'DeletableChips.View.Icon' }),
    displayName: 'DeletableChips.View'
  })
  const DeletableChips = withStaticProperties(DeletableChipsComponent, { View, displayName: 'DeletableChips' })
  return { DeletableChips, useSelection, useSelectionView }
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'box-none' } })
