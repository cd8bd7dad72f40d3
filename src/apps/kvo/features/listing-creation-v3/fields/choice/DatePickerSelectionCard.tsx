import { dayjs } from '@core/dates/dayjs'
import { toDay } from '@core/dates/days'
import { formatDate } from '@core/dates/formatDate'
import { getCalendarNames } from '@core/dates/getCalendarNames'
import { marketDate, startInMarket } from '@core/dates/marketClock'
import { readDate } from '@core/dates/readDate'
import { Calendar } from '@vimble/packages/listing-creation/Calendar'
import { VimbleCompactModal } from '@vimble/packages/listing-creation/VimbleCompactModal'
import { ChoiceGroup } from '@vimble/selection/controlKeys'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { Moment } from '../../store/ListingData'
import type { FieldProps } from '../../tables/FieldConfig'
import { FieldFrame } from '../FieldFrame'
import { useField } from '../useField'
import { BaseSelectionCard } from './BaseSelectionCard'

/** Converts a date to the listing's format: the date, and the Unix time of midnight in the market's time zone. */
export const momentOf = (date: Date): Moment => ({
  date: toDay(date),
  unix: dayjs(startInMarket(date)).unix()
})

const dayOf = ({ date, unix }: Moment) => (unix ? dayjs(marketDate(dayjs.unix(unix).toISOString())) : readDate(date))

/** Two cards: one for no date, labelled with the config's `placeholder`, and one that opens the date picker. */
export function DatePickerSelectionCard({ data }: FieldProps) {
  const { formatMessage } = useLocalize()
  const field = useField<Moment>(data)
  const [isPicking, setPicking] = useState(false)
  const [names] = useState(() => getCalendarNames())
  const { label = '', placeholder = '', dataAutomationId: id } = data
  const picked = field.value ? dayOf(field.value) : undefined
  const title = formatMessage({ id: 'listing_fields.date.choose' })
  const wording =
    data.field === 'listing.data.propertyUnit.tenancy.tenantedUntilDate'
      ? 'listing_fields.date.until'
      : 'listing_fields.date.from'
  const close = () => setPicking(false)
  return (
    <FieldFrame field={field}>
      <View role="radiogroup" aria-label={label} style={styles.cards}>
        <ChoiceGroup>
          <BaseSelectionCard
            id={`${id}-none`}
            label={placeholder}
            isSelected={!picked}
            disabled={data.isDisabled}
            onPress={() => field.change(null)}
            style={styles.card}
          />
          <BaseSelectionCard
            id={`${id}-date`}
            label={picked ? formatMessage({ id: wording }, { date: formatDate(picked, 'DD MMM YYYY') }) : title}
            isSelected={Boolean(picked)}
            disabled={data.isDisabled}
            onPress={() => setPicking(true)}
            style={styles.card}
          />
        </ChoiceGroup>
      </View>
      <VimbleCompactModal
        isVisible={isPicking}
        headline={label}
        onClose={close}
        onBackdropPress={close}
        dataAutomationId={`${id}-modal`}
      >
        <VimbleCompactModal.Body style={styles.picker}>
          <Calendar
            standalone
            testID={`test-${id}-calendar`}
            names={names}
            minDate={dayjs(marketDate()).add(1, 'day').startOf('day').toDate()}
            selectedDates={picked ? [picked.toDate()] : []}
            onDatesChange={([date]) => {
              if (date) field.change(momentOf(date))
              close()
            }}
          />
        </VimbleCompactModal.Body>
      </VimbleCompactModal>
    </FieldFrame>
  )
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', gap: 12 },
  card: { flex: 1 },
  // Without padding, the calendar also fits on the narrowest phones.
  picker: { paddingHorizontal: 0 }
})
