import { dayjs } from '@core/dates/dayjs'
import { formatDate } from '@core/dates/formatDate'
import { readDate } from '@core/dates/readDate'
import { useImperativeHandle, useState } from 'react'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { DatetimePicker } from '../../../../kit/date/DatetimePicker'
import { IconDorvelle } from '../../../../kit/icons/IconDorvelle'
import { FieldLayout } from '../../../../kit/layout/FieldLayout'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import { DAY_FORMAT } from '../../record/dates'
import type { FieldProps } from '../FieldProps'
import { hideKeyboard } from '../hideKeyboard'
import { OpeningInput } from './OpeningInput'

/** A day to come. */
export function DatePicker({
  id,
  errorFieldID,
  field,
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
  const { formatMessage } = useLocalize()
  const { colors } = useTheme()
  const [isOpen, setOpen] = useState(false)
  const day = readDate(value as string | undefined, DAY_FORMAT)
  const tomorrow = dayjs().add(1, 'day').startOf('day')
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
        text={formatDate(day, DAY_FORMAT)}
        error={error}
        icon={IconDorvelle.icons.Calendar}
        disabled={!isEditable}
        inputStyle={inputStyle}
        inputContainerStyle={inputContainerStyle}
        onPress={open}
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
        isVisible={isOpen}
        mode="date"
        title={field.label ?? ''}
        date={(day ?? tomorrow).toDate()}
        minimumDate={tomorrow.toDate()}
        onCancel={() => setOpen(false)}
        onConfirm={date => {
          setOpen(false)
          onValueChange(dayjs(date).format(DAY_FORMAT))
        }}
      />
    </FieldLayout>
  )
}
