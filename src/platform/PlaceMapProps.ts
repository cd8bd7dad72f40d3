import type { ReactElement, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface Place {
  latitude: number
  longitude: number
}

export interface PlaceMapHandle {
  /** One step nearer, or away with -1. */
  zoomBy(steps: number): void
  /** Back to where it began. */
  recenter(): void
}

export interface PlaceMapProps {
  ref?: Ref<PlaceMapHandle>
  center: Place
  /** How near it begins: 0 is the whole earth, and each step halves what is seen. */
  zoom: number
  leastZoom: number
  mostZoom: number
  /** Its lower tip points to the centre. */
  pin?: ReactElement
  style?: StyleProp<ViewStyle>
}
