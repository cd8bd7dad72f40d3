import { ListingMap } from '@feature/listing-creation/steps/location/map/ListingMap'
import { StyleSheet, View } from 'react-native'
import { COUNTRY } from '../../../base/constants/build'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useStoreValue } from '../store/useLcv3Store'

/** Shows the listing on a map, or the whole country until its position is known. */
export function LocationMap() {
  const { formatMessage } = useLocalize()
  const latitude = useStoreValue('listing.data.location.latitude')
  const longitude = useStoreValue('listing.data.location.longitude')
  const isMasked = useStoreValue('listing.data.location.maskLocation')
  return (
    <View role="region" aria-label={formatMessage({ id: 'location_map.name' })} style={styles.map}>
      <ListingMap
        place={latitude !== null && longitude !== null ? { latitude, longitude } : undefined}
        country={COUNTRY}
        notice={isMasked ? formatMessage({ id: 'location_map.approximate' }) : undefined}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  map: { height: 240, borderRadius: 16, overflow: 'hidden', backgroundColor: '#a1a1a1' }
})
