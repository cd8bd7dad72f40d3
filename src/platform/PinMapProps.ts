import type { PropsWithChildren, ReactElement, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { Place } from './PlaceMapProps'

export interface MapCamera extends Place {
  /** 0 is the whole earth, and each step halves what is seen. */
  zoom: number
}

/** What can be seen of the map. */
export interface MapWindow {
  center: Place
  zoom: number
  northEast: Place
  southWest: Place
}

export interface PinMapHandle {
  show(camera: MapCamera): void
  /** Nearer, or away with less than 0; around a place, or else where the map stands. */
  zoomBy(steps: number, around?: Partial<Place>): void
}

export interface PinMapProps extends PropsWithChildren {
  ref?: Ref<PinMapHandle>
  /** Where it begins. */
  camera: MapCamera
  /** Fingers that move the page get past it. Two of them zoom the map. */
  isInPage?: boolean
  /** Whenever it has come to rest, and as soon as it is there. */
  onRest: (window: MapWindow) => void
  /** As screen readers say it. */
  label: string
  style?: StyleProp<ViewStyle>
}

export interface MapPlaceProps extends Place {
  isInFront?: boolean
  children: ReactElement
}
