import { FieldName } from '@core/database/FieldName'
import { getCalendarNames } from '@core/dates/getCalendarNames'
import { marketDate, startInMarket } from '@core/dates/marketClock'
import { Text, useVimble } from '@vimble/packages/listing-creation'
import { Calendar } from '@vimble/packages/listing-creation/Calendar'
import { Chip } from '@vimble/packages/listing-creation/Chip'
import { useSetAtom } from 'jotai'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { listingTypeUIAtom } from '../../fields/listing-type/listingTypeUIAtom'
import {
  setAvailableDateActionAtom,
  setAvailableNowActionAtom,
  validateAvailableDateResultAtom
} from '../../fields/listing-type/typeAtoms'
import { ValidationFieldWrapper } from '../../fields/scroll-to-error/ValidationFieldWrapper'
import { useAtomProperty } from '../../fields/useAtomProperty'
import { useIsFieldEditable } from '../../fields/useIsFieldEditable'
import { useTexts } from '../../texts/useTexts'
import { FieldError } from '../frame/FieldError'
import { useValidationError } from '../frame/useValidationError'
import { pickedDates } from './pickedDates'

function NowOrLater() {
  const t = useTexts()
  const { spacing } = useVimble()
  const setDate = useSetAtom(setAvailableDateActionAtom)
  const setNow = useSetAtom(setAvailableNowActionAtom)
  const date = useAtomProperty(listingTypeUIAtom, 'availableDate')
  const isNow = useAtomProperty(listingTypeUIAtom, 'isAvailableNow') === true
  const hasError = useValidationError(validateAvailableDateResultAtom) !== undefined
  const isEditable = useIsFieldEditable({ fieldName: FieldName.DatesAvailable })
  const [names] = useState(() => getCalendarNames())
  return (
    <ValidationFieldWrapper
      fieldName="availableDate"
      hasError={hasError}
      testID="test-availability"
      style={{ gap: spacing('x3'), marginTop: spacing('x6') }}
    >
      <Text typography="label/s">{t('available_from')}</Text>
      <Chip
        active={isNow}
        disabled={!isEditable}
        testID="test-available-now"
        style={styles.now}
        onPress={() => setNow(true)}
      >
        <Chip.Text>{t('available_now')}</Chip.Text>
      </Chip>
      <Calendar
        pushesContentDown
        // A new key closes the calendar when the agent selects "now".
        key={String(isNow)}
        testID="test-available-date"
        placeholder={t('available_date')}
        hasError={hasError}
        inputDisabled={!isEditable}
        names={names}
        minDate={marketDate()}
        selectedDates={pickedDates(date)}
        onDatesChange={([picked]) => setDate(picked && startInMarket(picked))}
      />
      {hasError && <FieldError testID="test-availability-error-message">{t('available_date_error')}</FieldError>}
    </ValidationFieldWrapper>
  )
}

export const Availability = () => (useAtomProperty(listingTypeUIAtom, 'isAvailabilityVisible') ? <NowOrLater /> : null)

const styles = StyleSheet.create({ now: { alignSelf: 'flex-start' } })
