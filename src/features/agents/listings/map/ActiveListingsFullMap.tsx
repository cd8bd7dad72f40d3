import type { ListingCard as ListingRecord } from '@core/agent-profile/ListingCard'
import { hasMouse } from '@platform/device/hasMouse'
import type { PinMapHandle } from '@platform/maps/PinMapProps'
import type { ActiveListingsQuery, ListingCluster } from '@service/marketplace-bff/ListingsApi'
import { withCloseGuard } from '@vimble/front/closeGuard'
import { CrossedLargeCloseOutline } from '@vimble/icons/CrossedLargeCloseOutline'
import { useVimble } from '@vimble/packages/agent-profile'
import { RoundButton } from '@vimble/packages/agent-profile/Button'
import { useAtomValue } from 'jotai'
import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useAgentsNavigation } from '../../navigation/useAgentsNavigation'
import type { DistrictGroup } from '../../parts/regions'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { activeListingClustersActionAtom } from '../activeListingsAtoms'
import { ListingCard } from '../cards/ListingCard'
import { cameraOf, marketArea, marketCamera } from '../marketArea'
import { FloatingMapNavigation } from './FloatingMapNavigation'
import { ListingsMap } from './ListingsMap'
import { MapControls } from './MapControls'
import { PinsFailure } from './PinsFailure'
import { useMapControls } from './useMapControls'

interface ActiveListingsFullMapProps {
  clusters: readonly ListingCluster[]
  activeRegion: Pick<DistrictGroup, 'id' | 'code'>
  onRegionChange: (query: ActiveListingsQuery) => void
  onMarkerPress: (listingId: string) => void
  onGroupPress: (group: ListingCluster) => void
  selectedListing?: ListingRecord
  /** The listings behind the pressed pin, if they are all in one place. */
  listingsAtPlace?: readonly ListingRecord[]
  onActiveListingClose: () => void
  onActiveListingPress: (listingId: string) => void
  /** Called with the query for the visible area whenever the map has stopped moving. */
  onMapReady: (query: ActiveListingsQuery) => void
}

export function ActiveListingsFullMap({
  clusters,
  activeRegion,
  onRegionChange,
  onMarkerPress,
  onGroupPress,
  selectedListing,
  listingsAtPlace = selectedListing ? [selectedListing] : [],
  onActiveListingClose,
  onActiveListingPress,
  onMapReady
}: ActiveListingsFullMapProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const navigation = useAgentsNavigation()
  const map = useRef<PinMapHandle>(null)
  const query = useAtomValue(activeListingClustersActionAtom)
  const { mapControls, onZoomIn, getBounds } = useMapControls(map)
  const [isChoosingRegion, setChoosingRegion] = useState(false)
  const edge = spacing('x3')

  const chooseRegion = (code: string) => {
    setChoosingRegion(false)
    // Show the whole market, because the selected region may be outside the visible part of the map.
    map.current?.show(marketCamera)
    onRegionChange({ ...query, ...marketArea, regionCode: code || undefined })
  }

  return (
    <View testID="active-listings-map" style={styles.screen}>
      <FloatingMapNavigation
        style={[styles.above, { top: edge, left: edge }]}
        selectedRegion={activeRegion}
        isRegionsModalVisible={isChoosingRegion}
        onBackPress={() => navigation.goBack()}
        onRegionPress={() => setChoosingRegion(true)}
        onRegionChange={chooseRegion}
        onRegionModalClose={() => setChoosingRegion(false)}
      />
      <ListingsMap
        ref={map}
        camera={cameraOf(query)}
        clusters={clusters}
        selectedListingId={selectedListing?.id}
        onListingPress={onMarkerPress}
        onGroupPress={group => {
          onZoomIn(group.latitude, group.longitude)
          onGroupPress(group)
        }}
        onMoveEnd={window => onMapReady(getBounds(window))}
        style={styles.screen}
      />
      <PinsFailure style={styles.failure} />
      <MapControls controls={mapControls} style={[styles.above, styles.controls, { right: edge }]} />
      {listingsAtPlace.length > 0 && (
        <View style={[styles.above, styles.cards, { left: edge, bottom: edge }]}>
          <ScrollView horizontal showsHorizontalScrollIndicator={hasMouse()} contentContainerStyle={{ gap: edge }}>
            {listingsAtPlace.map(listing => (
              <ListingCard
                key={listing.id}
                data={listing}
                testID="map-listing-card"
                onPress={() => onActiveListingPress(listing.id)}
              />
            ))}
          </ScrollView>
          <RoundButton
            small
            type="primary"
            appearance="light"
            aria-label={t('listing_card_close')}
            testID="map-listing-close"
            style={styles.close}
            onPress={withCloseGuard(onActiveListingClose)}
          >
            <CrossedLargeCloseOutline />
          </RoundButton>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  above: { position: 'absolute', zIndex: 1 },
  // Leave room for the map's buttons.
  cards: { maxWidth: '78%' },
  controls: { bottom: 55 },
  failure: { alignSelf: 'center', top: 80 },
  close: { position: 'absolute', top: 8, right: 8 }
})
