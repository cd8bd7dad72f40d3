import { useApolloClient } from '@apollo/client/react'
import { bestEffort } from '@core/network/bestEffort'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { showAlert } from '../../../base/dialogs/showAlert'
import { localize } from '../../../base/formats/localize'
import { openScreen } from '../../../base/navigation/openScreen'
import { LISTING_CREATION_STEP1 } from '../../../base/navigation/screenNames'
import { useLatestRequest } from '../../../base/requests/latestRequest'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { AlertBox } from '../../../kit/message/AlertBox'
import { Colors } from '../../../kit/styles/Colors'
import { useFeatureToggle } from '../../../stores/flags/useFeatureToggle'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import { StepFrame } from '../frame/StepFrame'
import { useStep } from '../frame/useStep'
import type { EditedListing } from '../listing/EditedListing'
import { PLACES_V2_QUERY } from '../listing/placeQueries'
import { AUTOSUGGESTION_SEARCH, REPORT_LOCATION_ISSUE } from '../routes'
import { askToChangeType } from './askToChangeType'
import { addressOf, nameOf } from './form/placeStep'
import { SearchInput } from './form/SearchInput'
import { Step1Form } from './form/Step1Form'
import { inputOfStep } from './form/stepInput'
import { useFieldScroll } from './form/useFieldScroll'
import { useFields } from './form/useFields'
import { isInBuilding, useFillStep } from './form/useFillStep'
import { usePin } from './form/usePin'
import { LocationDisclaimer } from './LocationDisclaimer'
import { getPreviousAddress } from './rules/placeTexts'
import { LCv3Toggle } from './switch/LCv3Toggle'
import { useToggleLCv3 } from './switch/useToggleLCv3'

/** Returns the variables to query the listing's place, which determines whether the listing can have a street. */
function placeToLookUp({ location }: EditedListing) {
  if (location?.level5?.nanoId) return { nanoIds: location.level5.nanoId, q: 'level5' }
  const { level2, level3 } = location ?? {}
  return level2?.nanoId && !level3?.nanoId ? { nanoIds: level2.nanoId, q: 'level2' } : undefined
}

/** Step for the location and the type of the property. */
export function ListingCreationStep1() {
  const client = useApolloClient()
  const ifLatest = useLatestRequest()
  const creation = useListingsCreation()
  const { location, map, freeTextTownship, isEditMode, searchText, showFirstStepFields } = creation
  const { isDifferentPropertyType, setIsDifferentPropertyType } = creation
  const listingCreationV3 = useFeatureToggle().featureFlag?.listingCreationV3 === true
  const [listing, setListing] = useState<EditedListing>()
  const [isChecked, setChecked] = useState(false)
  const { fillFromListing } = useFillStep()
  const fields = useFields(listing, isChecked)
  const { state, city, township } = location
  const pin = usePin({
    address: showFirstStepFields ? addressOf(location, freeTextTownship) : '',
    isInBuilding: isInBuilding(location),
    places: [state, city, township].map(nameOf).join(),
    map,
    setMap: creation.setMap
  })
  const { scrolling, measure, scrollTo } = useFieldScroll()
  const { isCanNewListingCreation, toggleLCv3 } = useToggleLCv3()

  const savedType = listing?.propertyType?.code
  const isDifferent = Boolean(savedType) && savedType !== location.selectedPropertyTypeCode
  useEffect(() => setIsDifferentPropertyType(isDifferent), [isDifferent, setIsDifferentPropertyType])

  const { isReportIssueSuccess, setIsReportIssueSuccess } = creation
  const confirmReport = useEffectEvent(() => {
    setIsReportIssueSuccess(false)
    showAlert(translate('location_issue_sent'), translate('location_issue_sent_description'), [
      { text: translate('ok') }
    ])
  })
  useEffect(() => {
    if (isReportIssueSuccess) confirmReport()
  }, [isReportIssueSuccess])

  const step = useStep(LISTING_CREATION_STEP1, {
    async fill(loaded) {
      const variables = isEditMode ? placeToLookUp(loaded) : undefined
      // Ignore a late response, because the state may belong to another listing by then.
      const response =
        variables &&
        (await ifLatest(bestEffort(client.query({ query: PLACES_V2_QUERY, variables, fetchPolicy: 'no-cache' }))))
      const [place] = response?.data?.placesV2?.data ?? []
      setListing(loaded)
      fillFromListing(loaded, { isEdit: isEditMode, hasStreet: Boolean(place?.level3 || place?.level4) })
    },
    toInput: () => inputOfStep({ location, map, freeTextTownship, listing, listingCreationV3 }),
    check() {
      setChecked(true)
      if (!fields.isComplete) scrollTo(fields.firstInvalid)
      return fields.isComplete
    },
    mayJump: fields.isComplete && !isDifferentPropertyType,
    async beforeSave() {
      const isChanged = isDifferentPropertyType && location.selectedPropertyTypeCode !== null
      if (isChanged && !(await askToChangeType())) return false
      await pin.waitForPin()
      return true
    },
    afterSave(purpose) {
      if (purpose !== 'next' || !isDifferentPropertyType) return
      creation.clearStep2State()
      creation.clearStep3State()
      creation.clearStep4State()
      setIsDifferentPropertyType(false)
    }
  })

  const isNew = !creation.listingId
  const previousAddress = listing && getPreviousAddress(listing)
  // Houses have no field for the building, so show the building's name as the selected place.
  const selectedPlace = localize(location.location.text) || localize(location.property.text)
  const isSearchMissing = isChecked && !showFirstStepFields
  return (
    <StepFrame step={step} scrolling={scrolling}>
      {() => (
        <View style={styles.form}>
          {isNew ? <LocationDisclaimer /> : null}
          {previousAddress ? (
            <AlertBox type="warning" title={translate('previous_address')} subtitle={previousAddress} />
          ) : null}
          {isEditMode ? null : (
            <SearchInput
              label={translate('search_location')}
              hideLabel
              leftIcon="search"
              displayText={selectedPlace || searchText || translate('search_location_placeholder')}
              isEmpty={!selectedPlace && !searchText}
              errorMessage={isSearchMissing ? translate('search_location_needed') : undefined}
              onPressSelector={() => openScreen(AUTOSUGGESTION_SEARCH, { listing })}
              {...(showFirstStepFields &&
                searchText && {
                  rightIcon: 'close_1',
                  rightLabel: translate('clear_location'),
                  onPressRight: creation.clearAutosuggestion
                })}
            />
          )}
          {showFirstStepFields ? <Step1Form {...{ listing, fields, pin, measure }} /> : null}
          {creation.showLocationIssue && showFirstStepFields ? (
            <Button
              title={translate('location_wrong')}
              textStyle={styles.link}
              onPress={() => openScreen(REPORT_LOCATION_ISSUE)}
              style={styles.report}
            />
          ) : null}
          {isCanNewListingCreation && isNew ? <LCv3Toggle onConfirm={() => step.finish(toggleLCv3)} /> : null}
        </View>
      )}
    </StepFrame>
  )
}

const styles = StyleSheet.create({
  form: { gap: 24 },
  report: { alignSelf: 'flex-start', paddingHorizontal: 0 },
  link: { textAlign: 'left', color: Colors.primaryBrandingColor }
})
