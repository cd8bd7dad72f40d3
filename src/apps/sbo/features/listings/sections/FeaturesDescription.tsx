import { StyleSheet, View } from 'react-native'
import { isLandProperty } from '../../../base/codes/propertyTypeClasses'
import { shouldShowField } from '../../../base/codes/shouldShowField'
import { get } from '../../../base/listing-labels/get'
import { getFeaturesNumberDisplay } from '../../../base/listing-labels/listingLabels'
import type { TextId } from '../../../base/texts/Texts'
import { translate } from '../../../base/texts/translate'
import type { Listing } from '../../../stores/listings/Listing'
import { AttributeField } from './AttributeField'
import { ListingSection } from './ListingSection'

interface Feature {
  label: TextId
  path: string
  fieldKey: string
}

const rows: readonly (readonly Feature[])[] = [
  [
    { label: 'bedrooms', path: 'bedroomRef.description', fieldKey: 'bedroom' },
    { label: 'store_rooms', path: 'storeRoom', fieldKey: 'storeroom' }
  ],
  [
    { label: 'bathrooms', path: 'bathroom', fieldKey: 'bathroom' },
    { label: 'property_configuration_carparks', path: 'carPark', fieldKey: 'carPark' }
  ]
]

/** Shows the numbers of rooms. Hidden for land, which has none. */
export function FeaturesDescription({ listing }: { listing: Listing }) {
  const propertyTypeCode = listing.propertyType?.code
  if (isLandProperty(propertyTypeCode)) return null
  return (
    <ListingSection>
      {rows.map(([first, ...others]) => (
        <View key={first!.label} style={styles.row}>
          {[first!, ...others]
            .filter(({ fieldKey }) => shouldShowField({ propertyTypeCode, fieldKey }))
            .map(({ label, path }) => (
              <AttributeField
                key={label}
                label={translate(label)}
                value={getFeaturesNumberDisplay(get(listing, path))}
                style={styles.cell}
              />
            ))}
        </View>
      ))}
    </ListingSection>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%', paddingRight: 12 }
})
