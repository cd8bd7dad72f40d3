import type { ReactElement, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface Place {
  latitude: number
  longitude: number
}

export interface PlaceMapHandle {
  /** Zooms in, or out with negative steps. */
  zoomBy(steps: number): void
  /** Returns to the initial position and zoom. */
  recenter(): void
}

export interface PlaceMapProps {
  ref?: Ref<PlaceMapHandle>
  center: Place
  /** Initial zoom. 0 shows the whole world, and each level doubles the scale. */
  zoom: number
  leastZoom: number
  mostZoom: number
  /** Pin for the centre of the map. The middle of its bottom edge marks the place. */
  pin?: ReactElement
  style?: StyleProp<ViewStyle>
}
