import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { useAtomValue } from 'jotai'
import {
  alternatePropertyNameAtom,
  setAlternatePropertyNameActionAtom,
  validateAlternatePropertyNameResultAtom
} from '../../../fields/location/nameAtoms'
import { useIsFieldEditable } from '../../../fields/useIsFieldEditable'
import { useTexts } from '../../../texts/useTexts'
import { TextEntry } from '../controls/TextEntry'

export function PropertyAlternateName() {
  const t = useTexts()
  const { isFieldVisible } = useAtomValue(alternatePropertyNameAtom)
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.AlternatePropertyName,
    fieldKey: ListingEditPermissionsKey.LocationText
  })
  if (!isFieldVisible) return null
  return (
    <TextEntry
      id="test-property-alternate-name"
      label="location_property_name_en"
      labelTestID="test-property-alternate-name-title"
      placeholder="location_text_placeholder"
      valueAtom={alternatePropertyNameAtom}
      setAtom={setAlternatePropertyNameActionAtom}
      isEditable={isEditable}
      maxLength={100}
      check={{ scrollKey: 'propertyAlternateName', verdictAtom: validateAlternatePropertyNameResultAtom }}
      errorText={() => t('location_property_name_max_error')}
    />
  )
}
