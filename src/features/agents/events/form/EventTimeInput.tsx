import { getCalendarNames } from '@core/dates/getCalendarNames'
import { useVimble } from '@vimble/packages/agent-profile'
import { Calendar } from '@vimble/packages/agent-profile/Calendar'
import { useAtom } from 'jotai'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { VimbleBottomModalWrapper } from '../../parts/VimbleBottomModalWrapper'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { eventTimesAtom } from './eventFormAtoms'
import {
  firstEndDay,
  firstStartDay,
  formatDateToDDMMYYYY,
  formatSlotToHHMM,
  getEndTimeSlots,
  getStartTimeSlots,
  parseDDMMYYYY
} from './eventTimes'
import { OptionSheet } from './OptionSheet'
import { SheetField } from './SheetField'

/** Fields for the start and end of the event. The end can be selected once the start is known. */
export function EventTimeInput() {
  const { spacing } = useVimble()
  const [{ startDate, startTime, endDate, endTime }, change] = useAtom(eventTimesAtom)
  const hasStart = startDate !== '' && startTime !== ''
  return (
    <View style={{ gap: spacing('x6') }}>
      <DateAndTimeFields
        name="start"
        date={startDate}
        time={startTime}
        firstDay={firstStartDay()}
        slots={startDate ? getStartTimeSlots(startDate) : []}
        onDateChange={date => change({ startDate: date })}
        onTimeChange={time => change({ startTime: time })}
      />
      <DateAndTimeFields
        name="end"
        disabled={!hasStart}
        date={endDate}
        time={endTime}
        firstDay={hasStart ? firstEndDay(startDate, startTime) : firstStartDay()}
        slots={hasStart && endDate ? getEndTimeSlots(endDate, startDate, startTime) : []}
        onDateChange={date => change({ endDate: date })}
        onTimeChange={time => change({ endTime: time })}
      />
    </View>
  )
}

interface DateAndTimeFieldsProps {
  name: 'start' | 'end'
  disabled?: boolean
  date: string
  time: string
  firstDay: Date
  slots: readonly string[]
  onDateChange: (date: string) => void
  onTimeChange: (time: string) => void
}

function DateAndTimeFields({
  name,
  disabled,
  date,
  time,
  firstDay,
  slots,
  onDateChange,
  onTimeChange
}: DateAndTimeFieldsProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const [open, setOpen] = useState<'date' | 'time'>()
  const [names] = useState(() => getCalendarNames())
  const close = () => setOpen(undefined)
  const dateTitle = t(`create_event_${name}_date`)
  const timeTitle = t(`create_event_${name}_time`)
  return (
    <View style={[styles.row, { columnGap: spacing('x2'), rowGap: spacing('x6') }]}>
      <SheetField
        testID={`event-${name}-date`}
        title={dateTitle}
        value={date && names.formatNumericDate(parseDDMMYYYY(date))}
        placeholder={t('create_event_choose_date')}
        disabled={disabled}
        onPress={() => setOpen('date')}
        style={styles.half}
      />
      <SheetField
        testID={`event-${name}-time`}
        title={timeTitle}
        value={time && formatSlotToHHMM(time)}
        placeholder={t('create_event_choose_time')}
        disabled={disabled || date === ''}
        onPress={() => setOpen('time')}
        style={styles.half}
      />
      <VimbleBottomModalWrapper
        id={`event-${name}-day`}
        title={dateTitle}
        isVisible={open === 'date'}
        onClosePress={close}
      >
        <View style={styles.centred}>
          <Calendar
            standalone
            names={names}
            testID={`event-${name}-calendar`}
            minDate={firstDay}
            selectedDates={date ? [parseDDMMYYYY(date)] : []}
            onDatesChange={([day]) => {
              if (day) onDateChange(formatDateToDDMMYYYY(day))
              close()
            }}
          />
        </View>
      </VimbleBottomModalWrapper>
      <OptionSheet
        id={`event-${name}-slot`}
        title={timeTitle}
        isVisible={open === 'time'}
        onClose={close}
        value={time}
        options={slots.map(value => ({ value, label: formatSlotToHHMM(value) }))}
        onSelect={onTimeChange}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  // Wrap if the texts don't fit side by side.
  half: { flexGrow: 1, flexBasis: 174 },
  centred: { alignItems: 'center' }
})
