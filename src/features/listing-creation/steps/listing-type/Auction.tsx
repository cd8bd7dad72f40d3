import { FieldName } from '@core/database/FieldName'
import { getCalendarNames } from '@core/dates/getCalendarNames'
import { startInMarket } from '@core/dates/marketClock'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { Text, useVimble } from '@vimble/packages/listing-creation'
import { Calendar } from '@vimble/packages/listing-creation/Calendar'
import { Switch } from '@vimble/packages/listing-creation/Switch'
import { useSetAtom } from 'jotai'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { listingTypeUIAtom } from '../../fields/listing-type/listingTypeUIAtom'
import {
  setAuctionDateActionAtom,
  toggleAuctionDateActionAtom,
  validateAuctionDateResultAtom
} from '../../fields/listing-type/typeAtoms'
import { EmptyAuctionDate } from '../../fields/listing-type/validateUseCases'
import { ValidationFieldWrapper } from '../../fields/scroll-to-error/ValidationFieldWrapper'
import { useAtomProperty } from '../../fields/useAtomProperty'
import { useIsFieldEditable } from '../../fields/useIsFieldEditable'
import { useTexts } from '../../texts/useTexts'
import { InfoButton } from '../frame/InfoButton'
import { useValidationError } from '../frame/useValidationError'
import { getMinimumDate } from './getMinimumDate'
import { pickedDates } from './pickedDates'

const listingType = { fieldName: FieldName.ListingTypeCode, fieldKey: ListingEditPermissionsKey.ListingType }
const permission = { fieldName: FieldName.AuctionDateToggled, fieldKey: ListingEditPermissionsKey.AuctionListing }

function AuctionDate() {
  const t = useTexts()
  const setDate = useSetAtom(setAuctionDateActionAtom)
  const date = useAtomProperty(listingTypeUIAtom, 'auctionDate')
  const error = useValidationError(validateAuctionDateResultAtom)
  const isEditable = useIsFieldEditable(permission)
  const isEmpty = error instanceof EmptyAuctionDate
  const errorText = isEmpty ? t('empty_error', { type: t('auction_date') }) : t('auction_date_past_error')
  const [names] = useState(() => getCalendarNames())
  return (
    <ValidationFieldWrapper fieldName="auctionDate" hasError={error !== undefined}>
      <Calendar
        pushesContentDown
        names={names}
        testID="test-auction-date"
        inputTitle={t('auction_date')}
        inputHelpText={error ? errorText : undefined}
        hasError={error !== undefined}
        inputDisabled={!isEditable}
        minDate={getMinimumDate()}
        selectedDates={pickedDates(date)}
        onDatesChange={([picked]) => setDate(picked && startInMarket(picked))}
      />
    </ValidationFieldWrapper>
  )
}

function AuctionSection() {
  const t = useTexts()
  const { spacing } = useVimble()
  const isToggled = useAtomProperty(listingTypeUIAtom, 'auctionDateToggled')
  const toggle = useSetAtom(toggleAuctionDateActionAtom)
  // Turning the auction on or off also changes the listing type, which needs its own permission. Changing the date
  // doesn't.
  const isTypeEditable = useIsFieldEditable(listingType)
  const isEditable = useIsFieldEditable(permission) && isTypeEditable
  return (
    <View testID="test-auction" style={{ gap: spacing('x3'), marginTop: spacing('x6') }}>
      <View style={[styles.row, { gap: spacing('x2') }]}>
        <View style={[styles.label, { gap: spacing('x1') }]}>
          <Text typography="label/s" style={styles.text}>
            {t('auction')}
          </Text>
          <InfoButton label={t('about_auction')} text={t('auction_description')} testID="test-auction-tooltip" />
        </View>
        <Switch
          aria-label={t('auction')}
          testID="test-auction-switch"
          checked={isToggled}
          disabled={!isEditable}
          onCheckedChange={wasChecked => toggle(!wasChecked)}
        />
      </View>
      {isToggled && <AuctionDate />}
    </View>
  )
}

export const Auction = () => (useAtomProperty(listingTypeUIAtom, 'isAuctionVisible') ? <AuctionSection /> : null)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 }
})
