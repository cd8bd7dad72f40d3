import { useImperativeHandle, useState } from 'react'
import { SlideUpSelect } from '../../../../kit/choice/SlideUpSelect'
import { IconDorvelle } from '../../../../kit/icons/IconDorvelle'
import { FieldLayout } from '../../../../kit/layout/FieldLayout'
import { isSame } from '../../rules/validation/values'
import type { FieldProps } from '../FieldProps'
import { hideKeyboard } from '../hideKeyboard'
import { OpeningInput } from './OpeningInput'

/** One answer out of several, on a sheet. */
export function SlideUpDropdown({
  id,
  errorFieldID,
  field,
  data = [],
  value,
  error,
  infoText,
  isEditable,
  showTitle = false,
  withBottomMargin = true,
  inputStyle,
  inputContainerStyle,
  onValueChange,
  ref
}: FieldProps) {
  const [isOpen, setOpen] = useState(false)
  const chosen = data.find(({ code }) => isSame(code, value))
  const open = () => {
    setOpen(true)
    hideKeyboard()
  }
  useImperativeHandle(ref, () => ({ focus: open }))
  return (
    <FieldLayout
      errorFieldID={errorFieldID}
      title={showTitle ? field.label : ''}
      infoText={infoText ?? field.infoText}
      error={error}
      withBottomMargin={withBottomMargin}
    >
      <OpeningInput
        id={id}
        label={field.label}
        text={chosen?.description || chosen?.code || ''}
        error={error}
        icon={IconDorvelle.icons.ChevronDown}
        disabled={!isEditable || data.length === 0}
        inputStyle={inputStyle}
        inputContainerStyle={inputContainerStyle}
        onPress={open}
      />
      <SlideUpSelect
        id={`${id}-slide-up-select`}
        title={field.label}
        data={data}
        value={chosen?.code}
        isVisible={isOpen}
        onBackdropPress={() => setOpen(false)}
        onValueChange={code => {
          setOpen(false)
          onValueChange(code)
        }}
      />
    </FieldLayout>
  )
}
