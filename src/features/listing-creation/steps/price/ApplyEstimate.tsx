import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { Button } from '@vimble/packages/listing-creation/Button'
import { useSetAtom } from 'jotai'
import { setPriceActionAtom } from '../../fields/price/priceAtoms'
import { priceUIAtom } from '../../fields/price/priceUIAtom'
import { useAtomProperty } from '../../fields/useAtomProperty'
import { useIsFieldEditable } from '../../fields/useIsFieldEditable'
import { useTexts } from '../../texts/useTexts'
import { useComparison } from './useComparison'

/** Button that sets the price to the estimate, and then compares the new price with similar homes. */
export function ApplyEstimate() {
  const t = useTexts()
  const setPrice = useSetAtom(setPriceActionAtom)
  const compare = useComparison()
  const estimate = Math.round(useAtomProperty(priceUIAtom, 'estimatedPrice'))
  const price = useAtomProperty(priceUIAtom, 'priceValue')
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.PriceValue,
    fieldKey: ListingEditPermissionsKey.SellingPrice
  })
  if (!isEditable || estimate === 0 || estimate === price) return null

  function apply() {
    setPrice({ price: String(estimate), updateToPriceInsights: true })
    compare()
  }
  return (
    <Button type="link" testID="test-take-estimate" onPress={apply}>
      <Button.Text>{t('take_estimate')}</Button.Text>
    </Button>
  )
}
