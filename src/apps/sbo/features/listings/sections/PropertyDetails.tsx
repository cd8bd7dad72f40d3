import { StyleSheet, View } from 'react-native'
import { referenceData } from '../../../base/codes/referenceData'
import { shouldShowField } from '../../../base/codes/shouldShowField'
import { MeasurementFormatter } from '../../../base/formats/MeasurementFormatter'
import { NumberFormatter } from '../../../base/formats/NumberFormatter'
import { get } from '../../../base/listing-labels/get'
import { getDisplayAreaText, getDisplayPriceText } from '../../../base/listing-labels/listingLabels'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { useFeatureToggle } from '../../../stores/flags/useFeatureToggle'
import type { Listing } from '../../../stores/listings/Listing'
import { AttributeField } from './AttributeField'
import { editButtonOf, type SectionProps } from './editButtonOf'
import { ListingSection } from './ListingSection'
import { TwoColumnList } from './TwoColumnList'
import { termsOf } from './termsOf'

const { squarefeet } = referenceData.measurementCodes

/**
 * Returns the price per square foot of the building. For land without buildings, returns the price per square foot,
 * acre or other unit of area.
 */
function pricePerUnit(price: number, listing: Listing): string | undefined {
  const { propertyType, saleableArea, grossArea, grossAreaMeasurement } = listing
  const isBuilt = shouldShowField({ propertyTypeCode: propertyType?.code, fieldKey: 'priceBuiltUpPerSqFt' })
  const [area, code] = isBuilt ? [saleableArea, squarefeet] : [grossArea, grossAreaMeasurement?.code]
  const unit = MeasurementFormatter.abbreviationForm(code)
  if (!area || !unit) return undefined
  return translate('price_per_unit', { price: getDisplayPriceText(NumberFormatter.pricePerUnit(price, area)), unit })
}

function Price({ listing, label, price }: { listing: Listing; label: string; price?: number | null }) {
  if (!price) return null
  const perUnit = pricePerUnit(price, listing)
  return (
    <View style={styles.price}>
      <AttributeField label={label} value={getDisplayPriceText(price)} />
      {perUnit ? <Text style={styles.perUnit}>{perUnit}</Text> : null}
    </View>
  )
}

/** Shows the type, size and price of the property. */
export function PropertyDetails(props: SectionProps) {
  const { listing } = props
  const { newListingCreation } = useFeatureToggle().featureFlag ?? {}
  const has = (fieldKey: string) => shouldShowField({ propertyTypeCode: listing.propertyType?.code, fieldKey })
  return (
    <ListingSection title={translate('property_details')} {...editButtonOf(props)}>
      <View style={styles.prices}>
        <Price listing={listing} label={translate('sale_price')} price={listing.salePrice?.fixed} />
        <Price listing={listing} label={translate('rent_price')} price={listing.rentPrice?.fixed} />
      </View>
      <TwoColumnList
        data={[
          // For agents with the older listing editor, `ListingDetails` shows these fields.
          newListingCreation && { label: translate('listing_type'), value: get(listing, 'channel.description') },
          newListingCreation && {
            label: translate('edit_listing_property_type'),
            value: get(listing, 'propertyType.description')
          },
          has('builtUpArea') && {
            label: translate('built_up_area'),
            value: getDisplayAreaText(squarefeet, get(listing, 'saleableArea'), '-')
          },
          has('landArea') && {
            label: translate('land_area'),
            value: getDisplayAreaText(listing.grossAreaMeasurement?.code, get(listing, 'grossArea'), '-')
          },
          ...(newListingCreation ? termsOf(listing) : [])
        ]}
      />
    </ListingSection>
  )
}

const styles = StyleSheet.create({
  prices: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  price: { minWidth: '50%', gap: 4, paddingRight: 12 },
  perUnit: { ...Fonts.weight300_12, color: Colors.labelDescription }
})
