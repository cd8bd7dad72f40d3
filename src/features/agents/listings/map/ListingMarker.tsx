import { MapPlace, usePinPress } from '@platform/maps/PinMap'
import type { Place } from '@platform/maps/PlaceMapProps'
import { Pressable } from 'react-native'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { ListingMapPin } from './ListingMapPin'
import { MapPin } from './MapPin'

interface ListingMarkerProps {
  coordinate: Place
  isSelected: boolean
  onPress: () => void
  numberOfListings: number
}

export function ListingMarker({ coordinate, isSelected, onPress, numberOfListings }: ListingMarkerProps) {
  const t = useAgentsTranslation()
  const press = usePinPress(onPress)
  return (
    <MapPlace {...coordinate} isInFront={isSelected}>
      <Pressable
        role="button"
        aria-label={t('map_pin', { count: numberOfListings })}
        testID={numberOfListings > 1 ? 'map-pin-group' : 'map-pin-listing'}
        hitSlop={6}
        {...press}
      >
        {numberOfListings > 1 ? (
          <MapPin text={String(numberOfListings)} isSelected={isSelected} />
        ) : (
          <ListingMapPin {...(isSelected ? { width: 46, height: 52 } : { width: 28, height: 32 })} />
        )}
      </Pressable>
    </MapPlace>
  )
}
