import { SlideUpSelect } from '../../../../kit/choice/SlideUpSelect'
import { IconDorvelle } from '../../../../kit/icons/IconDorvelle'
import { isSame } from '../../rules/validation/values'
import { FieldFrame } from '../FieldFrame'
import type { FieldProps } from '../FieldProps'
import { useSheet } from '../useSheet'
import { PressableInput } from './PressableInput'

/** Selects one option in a bottom sheet. */
export function SlideUpDropdown(props: FieldProps) {
  const { id, field, data = [], value, isEditable, onValueChange, ref } = props
  const sheet = useSheet(ref)
  const chosen = data.find(({ code }) => isSame(code, value))
  return (
    <FieldFrame fieldProps={props}>
      <PressableInput
        fieldProps={props}
        text={chosen?.description || chosen?.code || ''}
        icon={IconDorvelle.icons.ChevronDown}
        disabled={!isEditable || data.length === 0}
        onPress={sheet.open}
      />
      <SlideUpSelect
        id={`${id}-slide-up-select`}
        title={field.label}
        data={data}
        value={chosen?.code}
        isVisible={sheet.isOpen}
        onBackdropPress={sheet.close}
        onValueChange={code => {
          sheet.close()
          onValueChange(code)
        }}
      />
    </FieldFrame>
  )
}
