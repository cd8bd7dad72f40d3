import { FieldName } from '@core/database/FieldName'
import { t as sharedText } from '@core/translations/i18n'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { useVimble } from '@vimble/packages/listing-creation'
import { useSetAtom } from 'jotai'
import { setMaintenanceFeeActionAtom } from '../../fields/price/priceAtoms'
import { priceUIAtom } from '../../fields/price/priceUIAtom'
import { propertyAtom, useAtomProperty } from '../../fields/useAtomProperty'
import { NumberField } from '../frame/NumberField'
import { digitsWithin } from './digitsWithin'

const valueAtom = propertyAtom(priceUIAtom, 'maintenanceFee')

function Fee() {
  const { spacing } = useVimble()
  const setFee = useSetAtom(setMaintenanceFeeActionAtom)
  return (
    <NumberField
      id="test-maintenance-fee"
      label="monthly_maintenance_fee"
      fieldName={FieldName.PriceMaintenanceFee}
      fieldKey={ListingEditPermissionsKey.MonthlyMaintenanceFee}
      isOptional
      prefix={sharedText('currency_sign')}
      valueAtom={valueAtom}
      // The minimum fee is 1.
      onChange={digits => setFee(digits === '0' ? '1' : digits || undefined)}
      maxDigits={digitsWithin(useAtomProperty(priceUIAtom, 'maintenanceFeeInputLength'))}
      style={{ marginTop: spacing('x6') }}
    />
  )
}

export const MaintenanceFee = () => (useAtomProperty(priceUIAtom, 'isMaintenanceFeeVisible') ? <Fee /> : null)
