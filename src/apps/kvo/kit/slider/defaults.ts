import type { ComponentType, ReactNode } from 'react'
import { NOOP } from '../../base/constants/common'
import { DefaultLabel, type SliderLabelProps } from './DefaultLabel'
import { DefaultMarker, type MarkerProps } from './DefaultMarker'

/** Position where a marker can stop. */
export interface Step {
  /** Index of the step, starting at 0. */
  index: number
  /** Text shown above the marker. */
  label?: string
  /** Text shown below the track. */
  stepLabel?: string
}

/** Touch area of a marker. `slipDisplacement` is how far a finger can move away from the track while dragging. */
export const TOUCH_DIMENSIONS = { height: 50, width: 50, borderRadius: 15, slipDisplacement: 200 }

type Listener = (values: number[]) => void

export const DEFAULT_PROPS = {
  /** One value for each marker, at most two. */
  values: [0] as readonly number[],
  onValuesChangeStart: NOOP as Listener,
  onValuesChange: NOOP as Listener,
  onValuesChangeFinish: NOOP as Listener,
  onMarkersPosition: NOOP as Listener,
  step: 1,
  min: 0,
  max: 10,
  enableLabel: false,
  touchDimensions: TOUCH_DIMENSIONS,
  customMarker: DefaultMarker as ComponentType<MarkerProps>,
  customLabel: DefaultLabel as (markers: SliderLabelProps) => ReactNode,
  markerOffsetX: 0,
  markerOffsetY: 0,
  sliderLength: 280,
  stepsAs: [] as readonly Step[],
  showSteps: false,
  showStepMarkers: true,
  showStepLabels: true,
  enabledOne: true,
  enabledTwo: true,
  /** Allows both markers to have the same position. */
  allowOverlap: false,
  /** Makes the marker jump from step to step while it is dragged. */
  snapped: false,
  minMarkerOverlapDistance: 0,
  testID: '',
  /** Moves the marker when the agent presses the track. */
  enableSliderClick: false,
  /** Shows whole numbers, because ad credits have no decimals. */
  adCreditsEnabled: false
}

export type SliderSettings = typeof DEFAULT_PROPS
