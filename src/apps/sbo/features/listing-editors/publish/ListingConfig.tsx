import { StyleSheet, View } from 'react-native'
import { descriptionOfCode } from '../../../base/codes/references'
import { NO_VALUE } from '../../../base/listing-labels/get'
import { getFeaturesNumberDisplay } from '../../../base/listing-labels/listingLabels'
import { FeatureTag } from '../../../kit/FeatureTag'
import { useStudio } from '../../../stores/studio/useStudio'
import type { EditedListing } from '../listing/EditedListing'

/** Shows the numbers of bedrooms, bathrooms and car parks. */
export function ListingConfig({ listing }: { listing: EditedListing }) {
  const { bedroom, bathroom, carPark } = listing
  const { bedrooms } = useStudio().appData ?? {}
  const display = (count?: number | string | null) => getFeaturesNumberDisplay(count ?? NO_VALUE)
  return (
    <View style={styles.row}>
      <FeatureTag iconName="bed" value={display(descriptionOfCode(bedrooms, bedroom))} />
      <FeatureTag iconName="bath" value={display(bathroom)} />
      <FeatureTag iconName="car" value={display(carPark)} />
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } })
