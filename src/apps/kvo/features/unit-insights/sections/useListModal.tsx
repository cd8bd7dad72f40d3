import { ChevronDownSmallFill } from '@vimble/icons/ChevronDownSmallFill'
import { useVimble } from '@vimble/packages/kelvaro'
import { TextField } from '@vimble/packages/kelvaro/TextField'
import { type IObservableValue, observable, runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { type ComponentType, useLayoutEffect, useState } from 'react'
import { ModalVariant } from '../../../base/constants/transactions'
import { BottomModalView } from '../../../kit/bottom-sheet/BottomModalView'
import { CheckList } from './CheckList'
import type { ListGroup } from './mappings'
import { RadioList } from './RadioList'
import { TickList } from './TickList'

interface ListModalOptions {
  title?: string
  placeholder?: string
  isVisible: boolean
  setVisible: (isVisible: boolean) => void
  variant?: ModalVariant
  /** Texts for a radio list, groups of options for all other lists. */
  data?: readonly string[] | readonly ListGroup[]
  selectedValue?: string
  selectedValues?: readonly string[]
  /** Called with the pressed option, or with all selected options if the list has checkboxes. */
  onSelect?: (value: string | string[]) => void
}
type Options = IObservableValue<ListModalOptions>

const ListDropdown = observer(({ options }: { options: Options }) => {
  const { color } = useVimble()
  const { title, placeholder = '', selectedValue = '', setVisible } = options.get()
  return (
    <TextField>
      <TextField.InputLayout
        role="button"
        aria-label={[title, selectedValue || placeholder].filter(Boolean).join(': ')}
        onPress={() => setVisible(true)}
      >
        <TextField.InputLayout.Input
          aria-hidden
          editable={false}
          pointerEvents="none"
          value={selectedValue}
          placeholder={placeholder}
          style={{ color: color('text/inactive/primary') }}
        />
        <TextField.InputLayout.Icon>
          <ChevronDownSmallFill />
        </TextField.InputLayout.Icon>
      </TextField.InputLayout>
    </TextField>
  )
})

const ListModal = observer(({ options }: { options: Options }) => {
  const { title, isVisible, setVisible, variant, data = [], ...rest } = options.get()
  const { selectedValue = '', selectedValues = [], onSelect } = rest
  const close = () => setVisible(false)
  const handleSelect = (value: string | string[]) => onSelect?.(value)
  const groups = data as readonly ListGroup[]
  return (
    <BottomModalView title={title} isVisible={isVisible} onClosePress={close} onDismiss={close}>
      {variant === ModalVariant.Radio && (
        <RadioList
          data={data as readonly string[]}
          selectedValue={selectedValue}
          onSelect={value => {
            handleSelect(value)
            close()
          }}
        />
      )}
      {variant === ModalVariant.Check && (
        <CheckList data={groups} selectedValues={selectedValues} onSelect={handleSelect} />
      )}
      {variant === ModalVariant.Tick && (
        <TickList data={groups} _selectedValue={selectedValue} onSelect={handleSelect} />
      )}
    </BottomModalView>
  )
})

/** Creates the dropdown and the bottom sheet only once, so that an open sheet stays mounted when its options change. */
function createComponents(first: ListModalOptions) {
  const options = observable.box(first, { deep: false })
  const bind = (Part: ComponentType<{ options: Options }>) => () => <Part options={options} />
  return { options, ListDropdownComponent: bind(ListDropdown), ListModalComponent: bind(ListModal) }
}

/** Returns a dropdown, and the bottom sheet with its list. */
export function useListModal(options: ListModalOptions) {
  const [{ options: optionsBox, ListDropdownComponent, ListModalComponent }] = useState(() => createComponents(options))
  useLayoutEffect(() => runInAction(() => optionsBox.set(options)))
  const handleSelect = (value: string | string[]) => options.onSelect?.(value)
  return {
    ListDropdownComponent,
    ListModalComponent,
    value: options.selectedValue,
    values: options.selectedValues,
    setValue: handleSelect as (value: string) => void,
    setValues: handleSelect as (values: string[]) => void
  }
}
