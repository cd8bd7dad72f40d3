import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'
import { CreditConversionInfoIcon, UniversalCreditConversionInfoIcon } from './ConversionInfo'
import type { ConversionSnapshot, UniversalSnapshot } from './conversions'
import type { InventoryRow } from './InventoryRow'
import { Row } from './Row'

const dorvelle: number = require('../../../kit/images/pictures/dorvelle.svg')
const sembrio: number = require('../../../kit/images/pictures/brandingLogo.svg')

const brands = {
  kvo: { name: 'Kelvaro', logo: { source: dorvelle, color: '#C20001' } },
  sbo: { name: 'Sembrio', logo: { source: sembrio, color: '#0c59bc' } }
}

const section = { hideBorder: true, hideExpandIcon: true, backgroundColor: '#F7F8F9' }

const creditConversion = ({ total, sections }: ConversionSnapshot): InventoryRow => ({
  title: 'Credit\nConversion',
  data: [total.listing, total.adcredit, total.feature],
  infoIcon: CreditConversionInfoIcon,
  ...section,
  subsectionData: sections.flatMap(({ title, rows }): InventoryRow[] => [
    { ...section, title, data: [] },
    ...rows.map(({ text, listing, adcredit, feature, isExpired }) => ({
      ...section,
      title: text,
      data: [listing, adcredit, feature],
      highlighted: isExpired
    }))
  ])
})

const universalConversion = ({ total, sections }: UniversalSnapshot): InventoryRow => ({
  title: 'Universal Credit Conversion',
  data: [total.adcredit, total.universal],
  infoIcon: UniversalCreditConversionInfoIcon,
  ...section,
  subsectionData: sections.map(({ brand, adcredit, universal, onTitleClick }) => ({
    ...section,
    logo: brands[brand].logo,
    title: translate('universal_section', { brand: brands[brand].name }),
    data: [adcredit, universal],
    onTitleClick
  }))
})

interface InventoryProps {
  inventory: readonly InventoryRow[]
  conversionSnapshot?: ConversionSnapshot
  universalCreditConversionSnapshot?: UniversalSnapshot
  style?: StyleProp<ViewStyle>
}

/** Table of the agent's credits. Conversions are listed below the allocated credits. */
export function Inventory({ inventory, conversionSnapshot, universalCreditConversionSnapshot, style }: InventoryProps) {
  const conversion = universalCreditConversionSnapshot
    ? universalConversion(universalCreditConversionSnapshot)
    : conversionSnapshot && creditConversion(conversionSnapshot)
  return (
    <View style={[styles.table, style]}>
      {inventory.map((row, index) => {
        const isAllocated = conversion && row.title === translate('allocated')
        const subsectionData = isAllocated ? [...(row.subsectionData ?? []), conversion] : row.subsectionData
        // Rows have no unique key: several may have no title.
        // biome-ignore lint/suspicious/noArrayIndexKey: as above
        return <Row key={index} {...row} subsectionData={subsectionData} hideBorder={index === 0 || row.hideBorder} />
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  table: { borderWidth: 1, borderRadius: 6, borderColor: Colors.borderSubscription, overflow: 'hidden' }
})
