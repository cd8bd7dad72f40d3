import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { BelowFold } from '@vimble/foundation/BelowFold'
import { Text, useVimble } from '@vimble/packages/listing-creation'
import { atom, useAtomValue, useSetAtom } from 'jotai'
import { View } from 'react-native'
import { detailsMember } from '../../../fields/unit-details/detailsUIAtom'
import { setFloorLevelActionAtom, setNumberOfFloorActionAtom } from '../../../fields/unit-details/floorAtoms'
import { floorLevelAtom } from '../../../fields/unit-details/options'
import { draftFieldFamily } from '../../../flow/draftAtoms'
import { useTexts } from '../../../texts/useTexts'
import { NumberField } from '../../frame/NumberField'
import { UnitNumberFields } from '../../frame/UnitNumberFields'
import { ChipsField } from '../controls/ChipsField'
import { Section } from '../controls/Section'
import { Shown } from '../controls/Shown'

const FloorLevelComponent = () => (
  <ChipsField
    id="test-floor-level"
    label="floor_level"
    fieldName={FieldName.UnitDetailsFloorLevel}
    valueAtom={draftFieldFamily('unitDetailsFloorLevel')}
    optionsAtom={floorLevelAtom}
    setAtom={setFloorLevelActionAtom}
  />
)

const floorsAtom = atom(get => get(detailsMember('numberOfFloor')).replace('-', ''))

const enterFloorsAtom = atom(null, (_get, set, digits: string) =>
  set(setNumberOfFloorActionAtom, digits ? Number(digits) : undefined)
)

const clampFloors = (digits: string) => digits && String(Math.min(150, Math.max(1, Number(digits))))

/** The building's number of floors. Read-only if the building is a project from the search. */
function NumberOfFloorComponent() {
  const t = useTexts()
  const gap = useVimble().spacing('x1')
  const floors = useAtomValue(floorsAtom)
  const isEditable = useAtomValue(detailsMember('isNumberOfFloorEditable'))
  const enterFloors = useSetAtom(enterFloorsAtom)
  if (!useAtomValue(detailsMember('isNumberOfFloorVisible'))) return null
  if (isEditable) {
    return (
      <NumberField
        id="test-number-of-floor"
        label="number_of_floor"
        fieldName={FieldName.ProjectFloors}
        fieldKey={ListingEditPermissionsKey.Floors}
        valueAtom={floorsAtom}
        onChange={enterFloors}
        maxDigits={3}
        clamp={clampFloors}
      />
    )
  }
  return (
    floors && (
      <View style={{ gap }}>
        <Text typography="label/s">{t('number_of_floor')}</Text>
        <Text typography="body/s">{floors}</Text>
      </View>
    )
  )
}

const UnitNumberComponent = () => (
  <Shown when={detailsMember('isUnitNumberVisible')}>
    <UnitNumberFields />
  </Shown>
)

const isVisibleAtom = atom(
  get =>
    get(detailsMember('isFloorLevelVisible')) ||
    get(detailsMember('isUnitNumberVisible')) ||
    (get(detailsMember('isNumberOfFloorVisible')) &&
      (get(detailsMember('isNumberOfFloorEditable')) || Boolean(get(floorsAtom))))
)

export const FloorDetails = () => (
  <Section when={isVisibleAtom} title="floor_details" gap="x5">
    <FloorLevelComponent />
    <NumberOfFloorComponent />
    <BelowFold>
      <UnitNumberComponent />
    </BelowFold>
  </Section>
)
