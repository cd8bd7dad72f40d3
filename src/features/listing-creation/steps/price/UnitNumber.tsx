import { useVimble } from '@vimble/packages/listing-creation'
import { View } from 'react-native'
import { priceUIAtom } from '../../fields/price/priceUIAtom'
import { useAtomProperty } from '../../fields/useAtomProperty'
import { UnitNumberFields } from '../frame/UnitNumberFields'

/** Inputs for the unit number, which makes the price insights specific to this unit. */
export function UnitNumber() {
  const { spacing } = useVimble()
  if (!useAtomProperty(priceUIAtom, 'isUnitNumberVisible')) return null
  return (
    <View style={{ marginTop: spacing('x6') }}>
      <UnitNumberFields />
    </View>
  )
}
