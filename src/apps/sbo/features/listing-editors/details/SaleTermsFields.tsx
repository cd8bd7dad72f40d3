/*
 * Holds the fields for the sale terms and the rules for switching between channels.
 * `SaleTermsFields` keeps no answers itself: it shows `terms` and reports just the changed fields
 * through `onChange`. `useChannelChange` remembers the auction answers per channel.
 * `ListingTypeSection` uses both, passing the terms of a newly pressed channel to the same
 * `change` function that takes the edits from the fields.
 */
import dayjs from 'dayjs'
import { StyleSheet, View } from 'react-native'
import { referenceData } from '../../../base/codes/referenceData'
import { showAlert } from '../../../base/dialogs/showAlert'
import { DateFormatter } from '../../../base/formats/DateFormatter'
import { translate } from '../../../base/texts/translate'
import { CalendarPicker } from '../../../kit/form/CalendarPicker'
import { SingleCheckBox } from '../../../kit/form/SingleCheckBox'
import { TextField } from '../../../kit/form/TextField'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { Step2Data } from '../../../stores/listing-creation/Step2Data'
import { usePreviousAnswers } from '../frame/usePreviousAnswers'
import type { EditedListing } from '../listing/EditedListing'
import { auctionDateError } from './errorsOf'

const { rent } = referenceData.channelCodes
const REFERENCE_MAX_LENGTH = 100

export type SaleTerms = Pick<Step2Data, 'channelCode' | 'isAuction' | 'auctionDate' | 'isCoAgency' | 'listingRefNo'>

/** Returns the terms for a newly selected channel (sale or rent), without an auction. */
export const termsOfChannel = (channelCode: number | null) => ({
  channelCode,
  isAuction: channelCode === rent ? null : false,
  auctionDate: null
})

/**
 * Returns a function that changes the channel (sale or rent), and restores the auction entered earlier for that
 * channel.
 */
export function useChannelChange({ channelCode, isAuction, auctionDate }: SaleTerms) {
  // Stores just the two auction answers under each channel code. The co-agency and the reference
  // number stay the same across channels.
  const previousTerms = usePreviousAnswers<Partial<SaleTerms>>('channel')
  return (code: number | null): Partial<SaleTerms> => {
    // Saves the answers of the channel being left, taken from the render in which the function was
    // created.
    previousTerms.set(channelCode, { isAuction, auctionDate })
    // The remembered answers come last, so they win over the defaults. With an auction on 1 May
    // entered for sale, switching to rent gives null for both auction fields, and switching back
    // gives true and 1 May again. A channel not visited before has nothing to spread and keeps the
    // defaults.
    return { ...termsOfChannel(code), ...previousTerms.get(code) }
  }
}

interface SaleTermsFieldsProps {
  terms: SaleTerms
  /**
   * Passed on to `auctionDateError` and not used for anything else here.
   */
  listing?: EditedListing
  /**
   * Receives a part of the terms, so the caller has to merge it with the rest.
   */
  onChange: (changed: Partial<SaleTerms>) => void
}

/** Fields for the auction, the co-agency and the agent's reference number, in both listing editors. */
export function SaleTermsFields({ terms, listing, onChange }: SaleTermsFieldsProps) {
  const { channelCode, isAuction, auctionDate, isCoAgency, listingRefNo } = terms
  // Ticking takes effect at once, and null counts as not ticked. Unticking first shows a warning,
  // and the change is made in its OK button.
  const toggleAuction = () => {
    if (!isAuction) return onChange({ isAuction: true })
    // The change leaves `auctionDate` out. The date picker disappears with the tick, but this step
    // doesn't clear the date.
    showAlert('', translate('auction_warning'), [
      { text: translate('ok'), onPress: () => onChange({ isAuction: false }) }
    ])
  }
  // The auction box is missing for rent, whereas the date picker depends on `isAuction` alone.
  // That is why `termsOfChannel` sets it to null for rent.
  return (
    <View style={styles.fields}>
      {channelCode === rent ? null : (
        <SingleCheckBox
          title={translate('auction_description')}
          checked={isAuction === true}
          onChangeValue={toggleAuction}
          style={styles.check}
        />
      )}
      {isAuction ? (
        <CalendarPicker
          mandatory
          title={translate('auction_date')}
          currentDate={auctionDate ? dayjs(auctionDate).toDate() : null}
          onDateSelected={date => onChange({ auctionDate: DateFormatter.formatDateForTollick(date) })}
          onPressClearIcon={() => onChange({ auctionDate: null })}
          errorMessage={auctionDateError(terms, listing)}
        />
      ) : null}
      <SingleCheckBox
        title={translate('co_agency_listing')}
        checked={isCoAgency === true}
        onChangeValue={() => onChange({ isCoAgency: !isCoAgency })}
        style={styles.check}
      />
      <TextField
        label={translate('listing_reference_number')}
        placeholder={translate('listing_ref_number_placeholder')}
        value={listingRefNo}
        onChangeText={text => onChange({ listingRefNo: text })}
        maxLength={REFERENCE_MAX_LENGTH}
        enableMaxLengthErrorMessage
        showRemainingCharacterCount
      />
      <Text style={styles.note}>{translate('listing_reference_note')}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  fields: { gap: 16 },
  check: { minHeight: 44 },
  note: { ...Fonts.weight300_14, color: Colors.labelDescription }
})
