import { injectViewId } from '@platform/react/injectViewId'
import { ChevronDownSmallOutline } from '@vimble/icons/ChevronDownSmallOutline'
import { TextField } from '@vimble/packages/kelvaro/TextField'
import { useEffect, useRef, useState } from 'react'
import { DropDownModal, type DropDownOption } from './DropDownModal'

interface InputWithModalProps {
  options: readonly DropDownOption[]
  selectedOptionCode: string
  onPressItem: (option: DropDownOption) => void
  title: string
}

/** How long the new selection stays visible before the sheet closes, in ms. */
const closeDelay = 500

/** Field whose value is selected in a bottom sheet. */
export function InputWithModal({ options, selectedOptionCode, onPressItem, title }: InputWithModalProps) {
  const [isOpen, setOpen] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  const selectOption = (option: DropDownOption) => {
    onPressItem(option)
    clearTimeout(timer.current)
    timer.current = setTimeout(() => setOpen(false), closeDelay)
  }
  const open = () => {
    // Cancel the timer of the previous selection, which would close the reopened sheet.
    clearTimeout(timer.current)
    setOpen(true)
  }
  const text = options.find(({ code }) => code === selectedOptionCode)?.text ?? ''
  const id = title.toLowerCase()
  return (
    <>
      <TextField>
        <TextField.TitleLayout>
          <TextField.TitleLayout.Title>{title}</TextField.TitleLayout.Title>
        </TextField.TitleLayout>
        <TextField.InputLayout
          {...injectViewId(`${id}-input-layout`)}
          role="button"
          aria-label={`${title}: ${text}`}
          onPress={open}
        >
          <TextField.InputLayout.Input
            {...injectViewId(`${id}-input`)}
            aria-hidden
            editable={false}
            pointerEvents="none"
            tabIndex={-1}
            value={text}
          />
          <TextField.InputLayout.Icon>
            <ChevronDownSmallOutline />
          </TextField.InputLayout.Icon>
        </TextField.InputLayout>
      </TextField>
      <DropDownModal
        visibility={isOpen}
        title={title}
        options={options}
        selectedOptionCode={selectedOptionCode}
        onHideRequest={() => setOpen(false)}
        onPressItem={selectOption}
      />
    </>
  )
}
