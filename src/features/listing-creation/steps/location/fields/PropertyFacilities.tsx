import { FieldName } from '@core/database/FieldName'
import { useVimble } from '@vimble/packages/listing-creation'
import { Button } from '@vimble/packages/listing-creation/Button'
import { Chip } from '@vimble/packages/listing-creation/Chip'
import { VimbleCustomModal } from '@vimble/packages/listing-creation/VimbleCustomModal'
import { useAtomValue } from 'jotai'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { propertyFacilitiesAtom } from '../../../fields/location/detailAtoms'
import { isProjectVerifiedAtom } from '../../../fields/location/isProjectVerifiedAtom'
import { propertyFacilitiesOptionsAtom } from '../../../fields/location/options'
import { codesOf } from '../../../fields/unit-details/codeLists'
import { useIsFieldEditable } from '../../../fields/useIsFieldEditable'
import { useTexts } from '../../../texts/useTexts'
import { FieldLabel } from '../../frame/FieldLabel'
import { ReadOnlyText } from '../controls/ReadOnlyText'
import { PropertyFacilitiesModal } from './PropertyFacilitiesModal'

/** The building's selected facilities, and a button to change them. */
export function PropertyFacilities() {
  const t = useTexts()
  const { spacing } = useVimble()
  const { value, isFieldVisible } = useAtomValue(propertyFacilitiesAtom)
  const isLocked = useAtomValue(isProjectVerifiedAtom)
  const isEditable = useIsFieldEditable({ fieldName: FieldName.PropertyFacilities })
  const options = useAtomValue(propertyFacilitiesOptionsAtom)
  const [isOpen, setOpen] = useState(false)
  if (!isFieldVisible) return null
  const codes = codesOf(value)
  const selected = options.filter(({ code }) => codes.includes(code))
  if (isLocked) {
    const names = selected.map(({ description }) => description).join(', ')
    return <ReadOnlyText label="location_property_facilities_title">{names}</ReadOnlyText>
  }
  return (
    <View testID="test-property-facilities" style={{ gap: spacing('x3') }}>
      <FieldLabel isOptional>{t('location_property_facilities_title')}</FieldLabel>
      {selected.length > 0 && (
        <View style={[styles.chips, { gap: spacing('x2') }]}>
          {selected.map(({ code, description }) => (
            <Chip key={code}>
              <Chip.Text>{description}</Chip.Text>
            </Chip>
          ))}
        </View>
      )}
      <Button
        type="secondary"
        small
        disabled={!isEditable}
        onPress={() => setOpen(true)}
        testID="test-property-facilities-button"
        style={styles.button}
      >
        <Button.Text>{t('location_property_facilities_choose')}</Button.Text>
      </Button>
      <VimbleCustomModal visible={isOpen} dataAutomationId="property-facilities">
        <PropertyFacilitiesModal onClose={() => setOpen(false)} />
      </VimbleCustomModal>
    </View>
  )
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap' },
  button: { alignSelf: 'flex-start' }
})
