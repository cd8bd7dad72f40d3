import type { MapWindow, PinMapHandle } from '@platform/maps/PinMapProps'
import { MinimizeArrowShrinkOutline } from '@vimble/icons/MinimizeArrowShrinkOutline'
import { MinusSmallOutline } from '@vimble/icons/MinusSmallOutline'
import { PlusAddSmallOutline } from '@vimble/icons/PlusAddSmallOutline'
import { useAtomValue } from 'jotai'
import type { RefObject } from 'react'
import { useAgentsNavigation } from '../../navigation/useAgentsNavigation'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { activeListingClustersActionAtom, getClusterParams } from '../activeListingsAtoms'
import type { MapControl } from './MapControls'

/** Returns the buttons of the large map, and the query for its visible part. */
export function useMapControls(map: RefObject<PinMapHandle | null>) {
  const t = useAgentsTranslation()
  const navigation = useAgentsNavigation()
  const query = useAtomValue(activeListingClustersActionAtom)

  const onZoomIn = (latitude?: number, longitude?: number) =>
    map.current?.zoomBy(1, {
      ...(latitude !== undefined && { latitude }),
      ...(longitude !== undefined && { longitude })
    })
  const onZoomOut = () => map.current?.zoomBy(-1)
  const getBounds = (window: MapWindow) => getClusterParams(query, window, Math.round(window.zoom))

  const mapControls: MapControl[] = [
    {
      id: 'minimize',
      icon: MinimizeArrowShrinkOutline,
      label: t('listings_map_close'),
      onPress: () => navigation.goBack()
    },
    { id: 'zoom-in', icon: PlusAddSmallOutline, label: t('listings_map_zoom_in'), onPress: () => onZoomIn() },
    { id: 'zoom-out', icon: MinusSmallOutline, label: t('listings_map_zoom_out'), onPress: onZoomOut }
  ]
  return { mapControls, onZoomIn, onZoomOut, getBounds }
}
