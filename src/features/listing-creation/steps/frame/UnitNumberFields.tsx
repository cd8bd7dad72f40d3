import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { useVimble } from '@vimble/packages/listing-creation'
import { Checkbox } from '@vimble/packages/listing-creation/Checkbox'
import { useAtomValue, useSetAtom } from 'jotai'
import { StyleSheet, View } from 'react-native'
import {
  setMaskUnitNumberActionAtom,
  setUnitBlockActionAtom,
  setUnitFloorActionAtom,
  setUnitNumberActionAtom
} from '../../fields/unit-details/floorAtoms'
import { useIsFieldEditable } from '../../fields/useIsFieldEditable'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { fieldVisibiltyFamily } from '../../flow/visibilityAtoms'
import { useTexts } from '../../texts/useTexts'
import { ShortTextField } from './ShortTextField'

function Mask() {
  const t = useTexts()
  const fieldName = FieldName.LocationMaskUnitNumber
  const store = useSetAtom(setMaskUnitNumberActionAtom)
  const isMasked = useAtomValue(draftFieldFamily('locationMaskUnitNumber'))
  const isVisible = useAtomValue(fieldVisibiltyFamily(fieldName))
  const isEditable = useIsFieldEditable({ fieldName, fieldKey: ListingEditPermissionsKey.UnitNumberHidden })
  if (!isVisible) return null
  return (
    <Checkbox
      checked={isMasked === true}
      disabled={!isEditable}
      onCheckedChange={shown => store(!shown)}
      testID="test-mask-unit-number"
    >
      <Checkbox.Label>{t('mask_unit_number')}</Checkbox.Label>
    </Checkbox>
  )
}

/** Where in its building the unit is: block, floor and number, each where the market asks for it. */
export function UnitNumberFields() {
  const { spacing } = useVimble()
  return (
    <View testID="test-unit-number" style={{ gap: spacing('x3') }}>
      <View style={[styles.row, { gap: spacing('x2') }]}>
        <ShortTextField
          label="unit_block"
          id="test-unit-block"
          fieldName={FieldName.LocationAddressBlock}
          fieldKey={ListingEditPermissionsKey.UnitNumberBlock}
          valueAtom={draftFieldFamily('locationAddressBlock')}
          setAtom={setUnitBlockActionAtom}
          maxLength={20}
          style={styles.part}
        />
        <ShortTextField
          label="unit_floor"
          id="test-unit-floor"
          fieldName={FieldName.LocationAddressFloor}
          fieldKey={ListingEditPermissionsKey.UnitNumberFloor}
          valueAtom={draftFieldFamily('locationAddressFloor')}
          setAtom={setUnitFloorActionAtom}
          maxLength={20}
          style={styles.part}
        />
        <ShortTextField
          label="unit_number"
          id="test-unit-unit"
          fieldName={FieldName.LocationAddressUnit}
          fieldKey={ListingEditPermissionsKey.UnitNumberUnit}
          valueAtom={draftFieldFamily('locationAddressUnit')}
          setAtom={setUnitNumberActionAtom}
          maxLength={20}
          style={styles.part}
        />
      </View>
      <Mask />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  part: { flexGrow: 1, flexShrink: 1, flexBasis: 84 }
})
