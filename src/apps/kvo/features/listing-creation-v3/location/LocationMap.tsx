import { defaultLocation, mapZoomLevel, zoom } from '@feature/listing-creation/draft/locationConstants'
import { mapPinHome } from '@feature/listing-creation/gallery/views/pictures'
import { late } from '@vimble/foundation/late'
import { PinLocationOutline } from '@vimble/icons/PinLocationOutline'
import { Icon, Surface, Text } from '@vimble/packages/listing-creation'
import { StyleSheet, View } from 'react-native'
import { COUNTRY } from '../../../base/constants/build'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useStoreValue } from '../store/useLcv3Store'

const PlaceMap = late(async () => (await import('@platform/PlaceMap')).PlaceMap, undefined, { isUnseen: true })

/** The map's steps halve what is seen, from the whole earth on. */
const placeZoom = Math.round(Math.log2(360 / zoom))
const countryZoom = { sg: 10, my: mapZoomLevel.MIN, th: mapZoomLevel.MIN }[COUNTRY]

/** Shows where the listing is, or its country until that is known. */
export function LocationMap() {
  const { formatMessage } = useLocalize()
  const latitude = useStoreValue('listing.data.location.latitude')
  const longitude = useStoreValue('listing.data.location.longitude')
  const isMasked = useStoreValue('listing.data.location.maskLocation')
  const isKnown = latitude !== null && longitude !== null
  return (
    <View role="region" aria-label={formatMessage({ id: 'location_map.name' })} style={styles.map}>
      <PlaceMap
        center={isKnown ? { latitude, longitude } : defaultLocation[COUNTRY]}
        zoom={isKnown ? placeZoom : countryZoom}
        leastZoom={mapZoomLevel.MIN}
        mostZoom={mapZoomLevel.MAX}
        pin={isKnown ? mapPinHome : undefined}
        style={StyleSheet.absoluteFill}
      />
      {isMasked && (
        <Surface backgroundColor="surface" borderRadius="medium" style={styles.badge}>
          <Icon icon={PinLocationOutline} width={20} height={20} />
          <Text typography="label/xs" style={styles.badgeText}>
            {formatMessage({ id: 'location_map.approximate' })}
          </Text>
        </Surface>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  map: { height: 240, borderRadius: 16, overflow: 'hidden', backgroundColor: '#a1a1a1' },
  badge: {
    position: 'absolute',
    top: 8,
    left: 8,
    maxWidth: '80%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8
  },
  badgeText: { flexShrink: 1 }
})
