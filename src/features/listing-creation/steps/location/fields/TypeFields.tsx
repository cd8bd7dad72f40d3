import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { useAtomValue, useSetAtom } from 'jotai'
import * as types from '../../../fields/location/typeAtoms'
import { useAtomProperty } from '../../../fields/useAtomProperty'
import { useIsFieldEditable } from '../../../fields/useIsFieldEditable'
import { draftFieldFamily } from '../../../flow/draftAtoms'
import { ChipsEntry } from '../controls/ChipsEntry'
import { useIsSavedAnswer } from './useIsSavedAnswer'

export function PropertyType() {
  const value = useAtomProperty(types.propertyTypeUIAtom, 'value')
  const options = useAtomProperty(types.propertyTypeUIAtom, 'options')
  const isActiveListing = useAtomProperty(types.propertyTypeUIAtom, 'isActiveListing')
  const isFieldVisible = useAtomProperty(types.propertyTypeUIAtom, 'isFieldVisible')
  const isEditable = useIsFieldEditable({ fieldName: FieldName.PropertyType })
  const isSavedAnswer = useIsSavedAnswer('propertyType')
  const store = useSetAtom(types.setPropertyTypeActionAtom)
  if (!isFieldVisible || options.length === 0) return null
  return (
    <ChipsEntry
      id="test-property-type"
      label="location_property_type_title"
      options={options}
      value={value}
      onSelect={store}
      isEditable={isEditable && !(isActiveListing && isSavedAnswer)}
      check={{ scrollKey: 'propertyType', validationResultAtom: types.validatePropertyTypeResultAtom }}
    />
  )
}

export function PropertySubType() {
  const value = useAtomProperty(types.propertySubTypeUIAtom, 'value')
  const options = useAtomProperty(types.propertySubTypeUIAtom, 'options')
  const isFieldVisible = useAtomProperty(types.propertySubTypeUIAtom, 'isFieldVisible')
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.PropertySubType,
    fieldKey: ListingEditPermissionsKey.PropertySubType
  })
  const store = useSetAtom(types.setPropertySubTypeActionAtom)
  if (!isFieldVisible || options.length === 0) return null
  return (
    <ChipsEntry
      id="test-property-sub-type"
      label="location_property_sub_type_title"
      options={options}
      value={value}
      onSelect={store}
      isEditable={isEditable}
      check={{ scrollKey: 'propertySubType', validationResultAtom: types.validatePropertySubTypeResultAtom }}
    />
  )
}

export function PropertyUnitType() {
  const options = useAtomProperty(types.propertyUnitTypeUIAtom, 'options')
  const isActiveListing = useAtomProperty(types.propertyUnitTypeUIAtom, 'isActiveListing')
  const isFieldVisible = useAtomProperty(types.propertyUnitTypeUIAtom, 'isFieldVisible')
  const code = useAtomValue(draftFieldFamily('propertyUnitType'))
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.PropertyUnitType,
    fieldKey: ListingEditPermissionsKey.PropertyUnitType
  })
  const isSavedAnswer = useIsSavedAnswer('propertyUnitType')
  const store = useSetAtom(types.setPropertyUnitTypeActionAtom)
  if (!isFieldVisible) return null
  return (
    <ChipsEntry
      id="test-property-unit-type"
      label="location_property_unit_type_title"
      options={options}
      value={code}
      onSelect={store}
      isEditable={isEditable && !(isActiveListing && isSavedAnswer)}
      check={{ scrollKey: 'propertyUnitType', validationResultAtom: types.validatePropertyUnitTypeResultAtom }}
    />
  )
}
