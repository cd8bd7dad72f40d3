import { Text, useVimble } from '@vimble/packages/listing-creation'
import { SingleChips } from '@vimble/packages/listing-creation/SingleChips'
import { useAtomValue, useSetAtom } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { setPriceTypeActionAtom } from '../../fields/price/priceAtoms'
import { priceTypeAtom, priceUIAtom } from '../../fields/price/priceUIAtom'
import { useAtomProperty } from '../../fields/useAtomProperty'
import { useTexts } from '../../texts/useTexts'

export function PriceType() {
  const t = useTexts()
  const { spacing } = useVimble()
  const types = useAtomValue(priceTypeAtom)
  const setType = useSetAtom(setPriceTypeActionAtom)
  const defaultType = useAtomProperty(priceUIAtom, 'defaultPriceType')
  const selected = useAtomProperty(priceUIAtom, 'priceTypesCode') ?? defaultType?.code
  const isEditable = useAtomProperty(priceUIAtom, 'isFieldEditable')
  if (types.length === 0) return null
  return (
    <View testID="test-price-type" style={{ gap: spacing('x3') }}>
      <Text typography="label/s">{t('price_type')}</Text>
      <SingleChips value={selected} onSelectionChange={({ value }) => value !== undefined && setType(value)}>
        <View style={[styles.row, { gap: spacing('x2') }]}>
          {types.map(({ code, description }) => (
            <SingleChips.View
              key={code}
              value={code}
              disabled={!isEditable}
              testID={`test-price-type-option-${code || 'usual'}`}
            >
              <SingleChips.View.Label>{description}</SingleChips.View.Label>
            </SingleChips.View>
          ))}
        </View>
      </SingleChips>
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } })
