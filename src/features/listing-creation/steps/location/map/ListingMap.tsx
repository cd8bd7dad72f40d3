import type { PlaceMapHandle } from '@platform/maps/PlaceMapProps'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { PinLocationOutline } from '@vimble/icons/PinLocationOutline'
import { Icon, Text, useVimble } from '@vimble/packages/listing-creation'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { defaultLocation, mapZoomLevel, zoom } from '../../../draft/locationConstants'
import { mapPinHome } from '../../../gallery/views/pictures'

/** Until the map's script has loaded, or without a connection, only a grey background and the pin are visible. */
const PlaceMap = lazyComponent(
  async () => (await import('@platform/maps/PlaceMap')).PlaceMap,
  () => <View style={styles.waiting}>{mapPinHome}</View>,
  { isUnseen: true }
)

/** Zoom level for the visible area. Level 0 shows the whole earth, and each further level half as much. */
const placeZoom = Math.round(Math.log2(360 / zoom))
const countryZoom = { sg: 10, my: mapZoomLevel.MIN, th: mapZoomLevel.MIN }

interface ListingMapProps {
  ref?: Ref<PlaceMapHandle>
  /** Coordinates of the listing. If undefined, the map shows the whole country. */
  place: { latitude: number; longitude: number } | undefined
  country: keyof typeof defaultLocation
  /** Shown if buyers only see the approximate area. */
  notice?: string
}

/** Fills its parent with a map of the listing's location. */
export function ListingMap({ ref, place, country, notice }: ListingMapProps) {
  const { color } = useVimble()
  return (
    <>
      <PlaceMap
        ref={ref}
        center={place ?? defaultLocation[country]}
        zoom={place ? placeZoom : countryZoom[country]}
        leastZoom={mapZoomLevel.MIN}
        mostZoom={mapZoomLevel.MAX}
        pin={place && mapPinHome}
        style={StyleSheet.absoluteFill}
      />
      {notice && (
        <View style={[styles.badge, { backgroundColor: color('surface') }]}>
          <Icon icon={PinLocationOutline} width={20} height={20} />
          <Text typography="label/xs" style={styles.badgeText}>
            {notice}
          </Text>
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  waiting: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 10,
    left: 10,
    maxWidth: '75%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 12
  },
  badgeText: { flexShrink: 1 }
})
