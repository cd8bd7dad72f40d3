import { PinMap } from '@platform/maps/PinMap'
import type { PinMapProps } from '@platform/maps/PinMapProps'
import type { Place } from '@platform/maps/PlaceMapProps'
import type { ListingCluster } from '@service/marketplace-bff/ListingsApi'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { ListingMarker } from './ListingMarker'

export interface ListingsMapProps extends Omit<PinMapProps, 'label' | 'children'> {
  clusters: readonly ListingCluster[]
  selectedListingId?: string
  onListingPress: (listingId: string) => void
  /** Called for a pin with several listings. */
  onGroupPress: (group: ListingCluster) => void
}

const hasCoordinates = ({ latitude, longitude }: Partial<Place>) =>
  Number.isFinite(latitude) && Number.isFinite(longitude)

export function ListingsMap({ clusters, selectedListingId, onListingPress, onGroupPress, ...rest }: ListingsMapProps) {
  const t = useAgentsTranslation()
  return (
    <PinMap {...rest} label={t('listings_map')}>
      {clusters.filter(hasCoordinates).map(cluster => {
        const { latitude, longitude, numberOfListings, listingId } = cluster
        return (
          <ListingMarker
            key={`${latitude}-${longitude}`}
            coordinate={{ latitude, longitude }}
            numberOfListings={numberOfListings}
            isSelected={String(listingId) === selectedListingId}
            onPress={() => (listingId ? onListingPress(listingId) : onGroupPress(cluster))}
          />
        )
      })}
    </PinMap>
  )
}
