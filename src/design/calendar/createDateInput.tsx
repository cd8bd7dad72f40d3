import { CalendarDaysOutline } from '../icons/CalendarDaysOutline'
import type { TextFieldFamily } from '../text-field/createTextField'
import type { DateRowProps } from './DateFieldProps'

/** Creates a read-only input that shows the date. */
export function createDateInput({ TextField }: TextFieldFamily) {
  const { InputLayout } = TextField
  return ({ text, placeholder, disabled, onToggle }: DateRowProps) => (
    <InputLayout disabled={disabled} onPress={onToggle}>
      <InputLayout.Input readOnly value={text} placeholder={placeholder} onPress={onToggle} />
      <InputLayout.Icon>
        <CalendarDaysOutline />
      </InputLayout.Icon>
    </InputLayout>
  )
}
