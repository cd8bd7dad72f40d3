import type { PropsWithChildren, ReactElement, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { Place } from './PlaceMapProps'

export interface MapCamera extends Place {
  /** 0 shows the whole world, and each level doubles the scale. */
  zoom: number
}

/** The visible part of the map. */
export interface MapWindow {
  center: Place
  zoom: number
  northEast: Place
  southWest: Place
}

export interface PinMapHandle {
  show(camera: MapCamera): void
  /** Zooms in, or out with negative steps. The map moves to `around` if it is given. */
  zoomBy(steps: number, around?: Partial<Place>): void
}

export interface PinMapProps extends PropsWithChildren {
  ref?: Ref<PinMapHandle>
  /** Initial position. */
  camera: MapCamera
  /** Lets one finger scroll the page instead of the map. Two fingers still zoom the map. */
  scrollsWithPage?: boolean
  /** Called when the map has stopped moving, and once when it is ready. */
  onMoveEnd: (window: MapWindow) => void
  /** Accessibility label. */
  label: string
  style?: StyleProp<ViewStyle>
}

export interface MapPlaceProps extends Place {
  isInFront?: boolean
  children: ReactElement
}
