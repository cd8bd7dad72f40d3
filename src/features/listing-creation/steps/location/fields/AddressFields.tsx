import { FieldName } from '@core/database/FieldName'
import { BuildProfile } from '@platform/build/BuildProfile'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { Checkbox } from '@vimble/packages/listing-creation/Checkbox'
import { useAtomValue, useSetAtom } from 'jotai'
import { TOWNSHIP_VALUE_OTHER } from '../../../draft/locationConstants'
import * as details from '../../../fields/location/detailAtoms'
import { isProjectVerifiedAtom } from '../../../fields/location/isProjectVerifiedAtom'
import * as levels from '../../../fields/location/levelAtoms'
import * as locks from '../../../fields/location/lockedByProject'
import { hdbEstateOptionsAtom } from '../../../fields/location/options'
import { useAtomProperty } from '../../../fields/useAtomProperty'
import { useIsFieldEditable } from '../../../fields/useIsFieldEditable'
import { buildProfileAtom } from '../../../flow/accountAtoms'
import { draftFieldFamily } from '../../../flow/draftAtoms'
import { useTexts } from '../../../texts/useTexts'
import { ReadOnlyText } from '../controls/ReadOnlyText'
import { SelectEntry } from '../controls/SelectEntry'
import { TextEntry } from '../controls/TextEntry'
import { useIsSavedAnswer } from './useIsSavedAnswer'

export function State() {
  const { value, isFieldVisible } = useAtomValue(levels.stateAtom)
  const isEditable = useIsFieldEditable({ fieldName: FieldName.State, fieldKey: ListingEditPermissionsKey.State })
  const isLocked = useAtomValue(locks.isStateLockedAtom)
  const choices = useAtomValue(levels.statesListAtom)
  const displayValue = useAtomValue(levels.stateUIAtom).displayValue
  const store = useSetAtom(levels.setStateActionAtom)
  const retry = useSetAtom(levels.retryStatesActionAtom)
  if (!isFieldVisible) return null
  return (
    <SelectEntry
      id="test-state"
      label="location_state_title"
      choices={choices}
      value={value}
      displayValue={displayValue}
      onSelect={store}
      isEditable={isEditable && !isLocked}
      check={{ scrollKey: 'state', validationResultAtom: levels.validateStateResultAtom }}
      loading={{ resultAtom: levels.statesResultAtom, retry }}
    />
  )
}

export function City() {
  const value = useAtomProperty(levels.cityUIAtom, 'value')
  const displayValue = useAtomProperty(levels.cityUIAtom, 'displayValue')
  const options = useAtomProperty(levels.cityUIAtom, 'options')
  const isActiveListing = useAtomProperty(levels.cityUIAtom, 'isActiveListing')
  const isFieldVisible = useAtomProperty(levels.cityUIAtom, 'isFieldVisible')
  const isEditable = useIsFieldEditable({ fieldName: FieldName.City, fieldKey: ListingEditPermissionsKey.City })
  const isSavedAnswer = useIsSavedAnswer('city')
  const isLocked = useAtomValue(locks.isCityLockedAtom) || (isActiveListing && isSavedAnswer)
  const hasState = Boolean(useAtomValue(draftFieldFamily('state')))
  const store = useSetAtom(levels.setCityActionAtom)
  const retry = useSetAtom(levels.retryCitiesActionAtom)
  const isThailand = useAtomValue(buildProfileAtom) === BuildProfile.Thailand
  if (!isFieldVisible) return null
  return (
    <SelectEntry
      id="test-city"
      label={isThailand ? 'location_district_title' : 'location_city_title'}
      choices={options}
      value={value}
      displayValue={displayValue}
      onSelect={store}
      isEditable={isEditable && !isLocked && hasState}
      check={{ scrollKey: 'city', validationResultAtom: levels.validateCityResultAtom }}
      loading={{ resultAtom: levels.setCitiesResultAtom, retry }}
    />
  )
}

export function Township() {
  const { value, isFieldVisible } = useAtomValue(levels.townshipAtom)
  const isEditable = useIsFieldEditable({ fieldName: FieldName.Township, fieldKey: ListingEditPermissionsKey.Township })
  const isLocked = useAtomValue(isProjectVerifiedAtom)
  const choices = useAtomValue(levels.townshipsListAtom)
  const displayValue = useAtomValue(levels.townshipUIAtom).displayValue
  const isOutsideTownships = useAtomValue(levels.listingInTownshipAtom).value
  const store = useSetAtom(levels.setTownshipActionAtom)
  const retry = useSetAtom(levels.retryTownshipsActionAtom)
  if (!isFieldVisible || isOutsideTownships) return null
  if (isLocked) return <ReadOnlyText label="location_township_title">{displayValue}</ReadOnlyText>
  return (
    <SelectEntry
      id="test-township"
      label="location_township_title"
      choices={choices}
      value={value}
      displayValue={displayValue}
      onSelect={store}
      isEditable={isEditable && choices.length > 0}
      check={{ scrollKey: 'township', validationResultAtom: levels.validateTownshipResultAtom }}
      loading={{ resultAtom: levels.townshipsResultAtom, retry }}
    />
  )
}

/** Checkbox for buildings outside all townships. */
export function ListingInTownship() {
  const t = useTexts()
  const { value, isFieldVisible } = useAtomValue(levels.listingInTownshipAtom)
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.ListingInTownship,
    fieldKey: ListingEditPermissionsKey.ListingNotInTownship
  })
  const isLocked = useAtomValue(isProjectVerifiedAtom)
  const store = useSetAtom(levels.setListingInTownshipActionAtom)
  if (!isFieldVisible) return null
  return (
    <Checkbox checked={value} disabled={!isEditable || isLocked} onCheckedChange={wasChecked => store(!wasChecked)}>
      <Checkbox.Label>{t('location_listing_in_township_label')}</Checkbox.Label>
    </Checkbox>
  )
}

export function TownshipText() {
  const t = useTexts()
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.TownshipText,
    fieldKey: ListingEditPermissionsKey.TownshipText
  })
  const isOther = useAtomValue(levels.townshipAtom).value === TOWNSHIP_VALUE_OTHER.value
  const isOutsideTownships = useAtomValue(levels.listingInTownshipAtom).value
  if (!isOther || isOutsideTownships) return null
  return (
    <TextEntry
      id="test-township-text"
      placeholder="location_township_text_placeholder"
      valueAtom={levels.townshipTextAtom}
      setAtom={levels.setTownshipTextActionAtom}
      isEditable={isEditable}
      maxLength={50}
      check={{ scrollKey: 'townshipText', validationResultAtom: levels.validateTownshipTextResultAtom }}
      errorText={({ name }) =>
        name === 'EmptyTownshipText'
          ? t('empty_error', { type: t('location_township_title') })
          : name === 'TooLongTownshipText'
            ? t('location_township_text_error')
            : undefined
      }
    />
  )
}

export function District() {
  const { value, isFieldVisible } = useAtomValue(levels.districtAtom)
  const isEditable = useIsFieldEditable({ fieldName: FieldName.District, fieldKey: ListingEditPermissionsKey.District })
  const isLocked = useAtomValue(locks.isDistrictLockedAtom)
  const choices = useAtomValue(levels.districtsListAtom)
  const displayValue = useAtomValue(levels.districtNameAtom)
  const hasType = Boolean(useAtomValue(draftFieldFamily('propertySubType')))
  const store = useSetAtom(levels.setDistrictActionAtom)
  const retry = useSetAtom(levels.retryDistrictsActionAtom)
  if (!isFieldVisible) return null
  return (
    <SelectEntry
      id="test-district"
      label="location_district_title"
      choices={choices}
      value={value}
      displayValue={displayValue}
      onSelect={store}
      isEditable={isEditable && !isLocked && hasType}
      check={{ scrollKey: 'district', validationResultAtom: levels.validateDistrictResultAtom }}
      loading={{ resultAtom: levels.setDistrictsResultAtom, retry }}
    />
  )
}

export function HdbEstate() {
  const { code, value, isFieldVisible } = useAtomValue(details.hdbEstateAtom)
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.HdbEstate,
    fieldKey: ListingEditPermissionsKey.HdbEstate
  })
  const isLocked = useAtomValue(locks.isHdbEstateLockedAtom)
  const options = useAtomValue(hdbEstateOptionsAtom)
  const store = useSetAtom(details.setHdbEstateActionAtom)
  if (!isFieldVisible) return null
  return (
    <SelectEntry
      id="test-hdb-estate"
      label="location_hdb_estate_title"
      choices={options.map(option => ({ id: option.code, name: option.description }))}
      value={code === null ? null : String(code)}
      displayValue={value}
      onSelect={store}
      isEditable={isEditable && !isLocked}
      check={{ scrollKey: 'hdbEstate', validationResultAtom: details.validateHdbEstateResultAtom }}
    />
  )
}

export function Area() {
  const t = useTexts()
  const isVisible = useAtomValue(levels.areaAtom).isFieldVisible
  const isEditable = useIsFieldEditable({ fieldName: FieldName.Area, fieldKey: ListingEditPermissionsKey.City })
  const isLocked = useAtomValue(isProjectVerifiedAtom)
  if (!isVisible) return null
  return (
    <TextEntry
      id="test-area"
      label="location_area_title"
      placeholder="location_area_placeholder"
      valueAtom={levels.areaAtom}
      setAtom={levels.setAreaActionAtom}
      isEditable={isEditable && !isLocked}
      check={{ scrollKey: 'area', validationResultAtom: levels.validateAreaResultAtom }}
      errorText={() => t('location_area_error_message')}
    />
  )
}

export function Street() {
  const t = useTexts()
  const { value, isFieldVisible } = useAtomValue(details.streetAtom)
  const isEditable = useIsFieldEditable({ fieldName: FieldName.Street, fieldKey: ListingEditPermissionsKey.Street })
  const isLocked = useAtomValue(isProjectVerifiedAtom)
  if (!isFieldVisible) return null
  if (isLocked) return <ReadOnlyText label="location_street_title">{value}</ReadOnlyText>
  return (
    <TextEntry
      id="test-street"
      label="location_street_title"
      isOptional
      placeholder="location_street_placeholder"
      valueAtom={details.streetAtom}
      setAtom={details.setStreetActionAtom}
      isEditable={isEditable}
      maxLength={250}
      check={{ scrollKey: 'street', validationResultAtom: details.validateStreetResultAtom }}
      errorText={() => t('location_street_error')}
    />
  )
}
