import { type Dayjs, dayjs } from '@core/dates/dayjs'
import { useState } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { Duration } from '../../base/dates/autoRepost'
import {
  DATE_RANGE_PICKER_HEADER_DATE_FORMAT,
  DATE_SELECTED_RANGE_END_FORMAT,
  DATE_SELECTED_RANGE_START_FORMAT,
  isSameDay
} from '../../base/dates/calendar'
import { formatISODateForCurrentLocale } from '../../base/dates/formats'
import { BottomModalView, type BottomModalViewProps } from '../bottom-sheet/BottomModalView'
import { Button } from '../button/Button'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { Calendar } from './Calendar'

interface DateRangePickerProps extends Omit<BottomModalViewProps, 'onDismiss' | 'onClosePress' | 'children'> {
  /** Initial selection. Defaults to today. */
  duration?: Partial<Duration> | null
  /** Called with the range, up to the end of its last day. If its first day is today, the range starts now. */
  onConfirm: (duration: Duration) => void
  /** Called when the sheet closes without a selection. Set `isVisible` to false here and in `onConfirm`. */
  onCancel: () => void
  /** Lets the agent change only the end date. */
  isStartDateEditDisabled?: boolean
}

type RangeProps = Pick<DateRangePickerProps, 'id' | 'duration' | 'onConfirm' | 'isStartDateEditDisabled'>

function Range({ id, duration, onConfirm, isStartDateEditDisabled = false }: RangeProps) {
  const { dateRangeCalendar: styles } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const today = dayjs().startOf('day')
  const [[start, end], setRange] = useState<[Dayjs, Dayjs?]>(() => {
    const first = dayjs(duration?.start ?? today).startOf('day')
    return [first, duration?.end ? dayjs(duration.end).startOf('day') : first]
  })

  /** Selects the start with the first press, and the end with the second. A day before the start begins a new range. */
  const selectDay = (day: Dayjs) => {
    const isEnd = isStartDateEditDisabled || (!end && !day.isBefore(start))
    setRange(isEnd ? [start, day] : [day])
  }
  const confirm = () => {
    const initialStart = duration?.start && isSameDay(start, dayjs(duration.start)) ? duration.start : undefined
    const from = initialStart ?? (isSameDay(start, today) ? new Date() : start.toDate())
    onConfirm({ start: from, end: (end ?? start).endOf('day').toDate() })
  }

  const renderDate = (name: 'start' | 'end', date?: Dayjs) => (
    <View style={styles.edge}>
      <Text type={Text.types.Caption}>{formatMessage({ id: `date_range.${name}` })}</Text>
      <Text id={id && `${id}-${name}`} type={Text.types.BodyBold1}>
        {date ? formatISODateForCurrentLocale(date, DATE_RANGE_PICKER_HEADER_DATE_FORMAT, locale) : '–'}
      </Text>
    </View>
  )
  const text = (date: Dayjs, pattern: string) => formatISODateForCurrentLocale(date, pattern, locale)
  return (
    <>
      <View style={styles.edges}>
        {renderDate('start', start)}
        {renderDate('end', end)}
      </View>
      <View style={styles.calendar}>
        <Calendar
          id={id}
          start={start}
          end={end}
          minimum={isStartDateEditDisabled && start.isAfter(today) ? start : today}
          onPressDay={selectDay}
        />
      </View>
      <Text
        id={id && `${id}-range`}
        role="status"
        aria-live="polite"
        type={Text.types.SectionLabel}
        style={styles.range}
      >
        {end && !isSameDay(start, end) ? `${text(start, DATE_SELECTED_RANGE_START_FORMAT)} – ` : ''}
        {text(end ?? start, DATE_SELECTED_RANGE_END_FORMAT)}
      </Text>
      <Button
        id={id && `${id}-confirm`}
        title={{ name: formatMessage({ id: 'datepicker.confirm' }) }}
        onPress={confirm}
      />
    </>
  )
}

/** Bottom sheet to select a range of days. */
export function DateRangePicker({
  duration,
  onConfirm,
  onCancel,
  isStartDateEditDisabled,
  title,
  ...sheet
}: DateRangePickerProps) {
  const { formatMessage } = useLocalize()
  return (
    <BottomModalView
      {...sheet}
      title={title ?? formatMessage({ id: 'date_range.title' })}
      onClosePress={onCancel}
      // `onDismiss` also runs when the parent hides the sheet after a selection.
      onDismiss={() => sheet.isVisible && onCancel()}
    >
      <Range
        id={sheet.id}
        duration={duration}
        isStartDateEditDisabled={isStartDateEditDisabled}
        onConfirm={onConfirm}
      />
    </BottomModalView>
  )
}
