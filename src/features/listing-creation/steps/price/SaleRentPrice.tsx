import { FieldName } from '@core/database/FieldName'
import { t as sharedText } from '@core/translations/i18n'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { useVimble } from '@vimble/packages/listing-creation'
import { useSetAtom } from 'jotai'
import { setPriceActionAtom, validatePriceResultAtom } from '../../fields/price/priceAtoms'
import { priceUIAtom } from '../../fields/price/priceUIAtom'
import { EmptyPrice } from '../../fields/price/validateUseCases'
import { propertyAtom, useAtomProperty } from '../../fields/useAtomProperty'
import { useTexts } from '../../texts/useTexts'
import { NumberField } from '../frame/NumberField'
import { digitsWithin } from './digitsWithin'
import { useMoney } from './useMoney'

const check = { scrollKey: 'price', validationResultAtom: validatePriceResultAtom }
const valueAtom = propertyAtom(priceUIAtom, 'priceValue')

export function SaleRentPrice() {
  const t = useTexts()
  const money = useMoney()
  const { spacing } = useVimble()
  const setPrice = useSetAtom(setPriceActionAtom)
  return (
    <NumberField
      id="test-price"
      label={useAtomProperty(priceUIAtom, 'isSale') ? 'selling_price' : 'rental_price'}
      fieldName={FieldName.PriceValue}
      fieldKey={ListingEditPermissionsKey.SellingPrice}
      prefix={sharedText('currency_sign')}
      valueAtom={valueAtom}
      onChange={digits => setPrice({ price: digits || undefined })}
      maxDigits={digitsWithin(useAtomProperty(priceUIAtom, 'priceInputLength'))}
      check={check}
      errorText={failure =>
        failure instanceof EmptyPrice
          ? t('empty_error', { type: t('price') })
          : t('min_price_description', { price: money(failure.message) })
      }
      style={{ marginTop: spacing('x6') }}
    />
  )
}
