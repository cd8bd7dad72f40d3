import { StyleSheet, View } from 'react-native'
import { descriptionOfCode } from '../../../base/codes/references'
import { NO_VALUE } from '../../../base/listing-labels/get'
import { FeatureTag } from '../../../kit/FeatureTag'
import { useStudio } from '../../../stores/studio/useStudio'
import type { EditedListing } from '../listing/EditedListing'

/** The rooms of a listing, and where its cars stand. */
export function ListingConfig({ listing }: { listing: EditedListing }) {
  const { bedroom, bathroom, carPark } = listing
  return (
    <View style={styles.row}>
      <FeatureTag iconName="bed" value={descriptionOfCode(useStudio().appData?.bedrooms, bedroom) ?? NO_VALUE} />
      <FeatureTag iconName="bath" value={bathroom ?? NO_VALUE} />
      <FeatureTag iconName="car" value={carPark ?? NO_VALUE} />
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } })
