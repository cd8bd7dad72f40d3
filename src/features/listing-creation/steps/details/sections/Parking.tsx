import { FieldName } from '@core/database/FieldName'
import { t } from '@core/translations/i18n'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { atom, useAtomValue, useSetAtom } from 'jotai'
import { setParkingFeeActionAtom, setParkingSpotsActionAtom } from '../../../fields/unit-details/buildingAtoms'
import { detailsMember } from '../../../fields/unit-details/detailsUIAtom'
import { parkingSpotsAtom } from '../../../fields/unit-details/options'
import { NumberField } from '../../frame/NumberField'
import { CountField } from '../controls/CountField'
import { Section } from '../controls/Section'

const spotsTextAtom = atom(
  get => get(parkingSpotsAtom).find(({ code }) => code === get(detailsMember('parking')))?.description
)

const ParkingSpotsComponent = () => (
  <CountField
    id="test-parking-spots"
    label="parking_spots"
    fieldName={FieldName.UnitDetailsParkingSpots}
    fieldKey={ListingEditPermissionsKey.Parking}
    valueAtom={detailsMember('parking')}
    description={useAtomValue(spotsTextAtom)}
    setAtom={setParkingSpotsActionAtom}
    max={10}
  />
)

/** Returns the fee's digits. The stored text has a currency, and in some cases thousands separators. */
const feeAtom = atom(get => /\d+/.exec(get(detailsMember('parkingFee'))?.replaceAll(',', '') ?? '')?.[0] ?? null)

function ParkingFeeComponent() {
  const currency = t('currency_sign')
  const store = useSetAtom(setParkingFeeActionAtom)
  return (
    <NumberField
      id="test-parking-fees"
      label="parking_fees"
      fieldName={FieldName.ParkingFee}
      fieldKey={ListingEditPermissionsKey.ParkingFees}
      valueAtom={feeAtom}
      onChange={digits => store(digits ? currency + digits : undefined)}
      maxDigits={9}
      prefix={currency}
    />
  )
}

export const Parking = () => (
  <Section when={detailsMember('isParkingVisible')} title="parking" isOptional>
    <ParkingSpotsComponent />
    <ParkingFeeComponent />
  </Section>
)
