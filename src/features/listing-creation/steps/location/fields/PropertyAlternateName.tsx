import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { useAtomValue } from 'jotai'
import { isProjectVerifiedAtom } from '../../../fields/location/isProjectVerifiedAtom'
import {
  alternatePropertyNameAtom,
  setAlternatePropertyNameActionAtom,
  validateAlternatePropertyNameResultAtom
} from '../../../fields/location/nameAtoms'
import { useIsFieldEditable } from '../../../fields/useIsFieldEditable'
import { useTexts } from '../../../texts/useTexts'
import { ReadOnlyText } from '../controls/ReadOnlyText'
import { TextEntry } from '../controls/TextEntry'

export function PropertyAlternateName() {
  const t = useTexts()
  const { value, isFieldVisible } = useAtomValue(alternatePropertyNameAtom)
  const isLocked = useAtomValue(isProjectVerifiedAtom)
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.AlternatePropertyName,
    fieldKey: ListingEditPermissionsKey.LocationText
  })
  if (!isFieldVisible) return null
  if (isLocked) return <ReadOnlyText label="location_property_name_en">{value}</ReadOnlyText>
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
      check={{ scrollKey: 'propertyAlternateName', validationResultAtom: validateAlternatePropertyNameResultAtom }}
      errorText={() => t('location_property_name_max_error')}
    />
  )
}
