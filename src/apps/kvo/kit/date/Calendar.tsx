import { type Dayjs, dayjs } from '@core/dates/dayjs'
import { toDay } from '@core/dates/days'
import { useState } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import {
  createSelections,
  DATE_RANGE_CALENDAR_HEADER_ARROW_HIT_SLOP,
  DATE_RANGE_CALENDAR_HEADER_DISPLAYED_DATE_FORMAT,
  daysOnPage,
  sameMonth,
  WEEKDAYS_ID_SHORT
} from '../../base/dates/calendar'
import { formatISODateForCurrentLocale } from '../../base/dates/formats'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Touchable } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { Day } from './Day'

interface CalendarProps {
  id?: string
  /** First selected day, at midnight. Without `end`, only this day is selected. */
  start?: Dayjs
  end?: Dayjs
  /** First selectable day. Earlier months can't be opened. */
  minimum?: Dayjs
  /** Last selectable day. Later months can't be opened. */
  maximum?: Dayjs
  /** The calendar opens at the month of this day. Defaults to `start`, or today. */
  opensAt?: Dayjs
  onPressDay: (day: Dayjs) => void
}

/** Shows one month at a time, with the selected days. */
export function Calendar({ id, start, end, minimum, maximum, opensAt, onPressDay }: CalendarProps) {
  const { dateRangeCalendar: styles } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const [month, setMonth] = useState(() => {
    const first = opensAt ?? start ?? dayjs()
    return (minimum?.isAfter(first) ? minimum : first).startOf('month')
  })
  const selections = start ? createSelections(start, end) : {}
  const days = daysOnPage(month)

  const arrow = (name: 'previous' | 'next', isDisabled = false) => (
    <Touchable
      id={id && `${id}-${name}-month`}
      accessibilityLabel={formatMessage({ id: `date_range.${name}_month` })}
      hitSlop={DATE_RANGE_CALENDAR_HEADER_ARROW_HIT_SLOP}
      disabled={isDisabled}
      style={[styles.arrow, name === 'previous' && styles.previousArrow]}
      onPress={() => setMonth(month.add(name === 'next' ? 1 : -1, 'month'))}
    >
      <IconDorvelle
        name={IconDorvelle.icons.ChevronRight}
        style={[styles.headerIcon, isDisabled && styles.dayDisabledText]}
      />
    </Touchable>
  )
  return (
    <View>
      <View style={styles.header}>
        {arrow('previous', minimum && !month.isAfter(minimum, 'month'))}
        <Text role="status" aria-live="polite" type={Text.types.BodyBold1} style={styles.dayText}>
          {formatISODateForCurrentLocale(month, DATE_RANGE_CALENDAR_HEADER_DISPLAYED_DATE_FORMAT, locale)}
        </Text>
        {arrow('next', maximum && !month.isBefore(maximum, 'month'))}
      </View>
      <View aria-hidden style={styles.weekContainer}>
        {WEEKDAYS_ID_SHORT.map(weekday => (
          <Text key={weekday} type={Text.types.Caption} style={styles.weekdayText}>
            {formatMessage({ id: weekday })}
          </Text>
        ))}
      </View>
      {Array.from({ length: days.length / 7 }, (_, week) => (
        <View key={toDay(days[week * 7])} style={styles.weekContainer}>
          {days.slice(week * 7, week * 7 + 7).map(day => {
            const selection = selections[toDay(day)]
            return (
              <Day
                key={toDay(day)}
                id={id && `${id}-${toDay(day)}`}
                day={day}
                title={String(day.date())}
                isDisabled={!sameMonth(day, month) || minimum?.isAfter(day, 'day') || maximum?.isBefore(day, 'day')}
                isSelected={Boolean(selection)}
                isStartOfSelection={selection?.isStartingDay}
                isEndOfSelection={selection?.isEndingDay}
                isStartOfWeek={day.day() === 0}
                isEndOfWeek={day.day() === 6}
                onPress={onPressDay}
              />
            )
          })}
        </View>
      ))}
    </View>
  )
}
