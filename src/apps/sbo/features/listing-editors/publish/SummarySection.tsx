import { StyleSheet, View } from 'react-native'
import { referenceData } from '../../../base/codes/referenceData'
import { LocationFormatter } from '../../../base/formats/LocationFormatter'
import { MeasurementFormatter } from '../../../base/formats/MeasurementFormatter'
import { NumberFormatter } from '../../../base/formats/NumberFormatter'
import { NO_VALUE } from '../../../base/listing-labels/get'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { EditedListing } from '../listing/EditedListing'
import { AttributeContainer } from './AttributeContainer'
import { ListingConfig } from './ListingConfig'

const { numberWithCommas } = NumberFormatter
const { addressTitle, addressWithBlockUnitFloor, addressLite } = LocationFormatter
const { squarefeet } = referenceData.measurementCodes

/** Shows the listing's address, price, areas and rooms. */
export function SummarySection({ listing }: { listing?: EditedListing }) {
  if (!listing) return null
  const { location, channel, salePrice, rentPrice, saleableArea, grossArea, grossAreaMeasurement } = listing
  const title = addressTitle(location)
  const price = (channel?.code === referenceData.channelCodes.sale ? salePrice : rentPrice)?.fixed
  const unit = MeasurementFormatter.abbreviationForm(grossAreaMeasurement?.code ?? squarefeet)
  return (
    <View style={styles.column}>
      {title ? (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      ) : null}
      {[addressWithBlockUnitFloor(location), addressLite(location)].filter(Boolean).map(line => (
        <Text key={line} numberOfLines={2} style={styles.address}>
          {line}
        </Text>
      ))}
      <AttributeContainer
        label={translate('step4_price')}
        value={translate('currency_price_template', { price: price ? numberWithCommas(price) : NO_VALUE })}
      />
      {saleableArea ? (
        <AttributeContainer
          label={translate('built_up_area')}
          value={translate('built_up_sqft_template', { builtUp: numberWithCommas(saleableArea) })}
        />
      ) : null}
      {grossArea ? (
        <AttributeContainer label={translate('land_area')} value={`${numberWithCommas(grossArea)} ${unit}`} />
      ) : null}
      <ListingConfig listing={listing} />
    </View>
  )
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  title: { ...Fonts.weight700_18, color: Colors.text },
  address: { ...Fonts.weight300_14, lineHeight: 20, color: Colors.text02 }
})
