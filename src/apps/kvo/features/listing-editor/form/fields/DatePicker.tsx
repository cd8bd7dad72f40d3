import { dayjs } from '@core/dates/dayjs'
import { formatDate } from '@core/dates/formatDate'
import { readDate } from '@core/dates/readDate'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { DatetimePicker } from '../../../../kit/date/DatetimePicker'
import { IconDorvelle } from '../../../../kit/icons/IconDorvelle'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import { DAY_FORMAT } from '../../record/dates'
import { FieldFrame } from '../FieldFrame'
import type { FieldProps } from '../FieldProps'
import { useSheet } from '../useSheet'
import { PressableInput } from './PressableInput'

/** Date picker. The earliest date is tomorrow. */
export function DatePicker(props: FieldProps) {
  const { id, field, value, isEditable, onValueChange, ref } = props
  const { formatMessage } = useLocalize()
  const { colors } = useTheme()
  const sheet = useSheet(ref)
  const day = readDate(value as string | undefined, DAY_FORMAT)
  const tomorrow = dayjs().add(1, 'day').startOf('day')
  return (
    <FieldFrame fieldProps={props}>
      <PressableInput
        fieldProps={props}
        text={formatDate(day, DAY_FORMAT)}
        icon={IconDorvelle.icons.Calendar}
        onPress={sheet.open}
      />
      {day && isEditable && (
        <Text
          id={`${id}-clear`}
          role="button"
          type={Text.types.BodyRegular2}
          style={{ color: colors.link, paddingVertical: 8, alignSelf: 'flex-start' }}
          onPress={() => onValueChange(undefined)}
        >
          {formatMessage({ id: 'edit_listings.clear_date' })}
        </Text>
      )}
      <DatetimePicker
        isVisible={sheet.isOpen}
        mode="date"
        title={field.label ?? ''}
        date={(day?.isAfter(tomorrow) ? day : tomorrow).toDate()}
        minimumDate={tomorrow.toDate()}
        onCancel={sheet.close}
        onConfirm={date => {
          sheet.close()
          onValueChange(dayjs(date).format(DAY_FORMAT))
        }}
      />
    </FieldFrame>
  )
}
