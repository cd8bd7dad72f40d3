import type { ComponentType, ReactNode } from 'react'
import { NOOP } from '../../base/constants/common'
import { DefaultLabel, type SliderLabelProps } from './DefaultLabel'
import { DefaultMarker, type MarkerProps } from './DefaultMarker'

/** One of the places at which a marker can stop. */
export interface Step {
  /** From 0. */
  index: number
  /** Stands above the marker. */
  label?: string
  /** Stands below the track. */
  stepLabel?: string
}

/** Where a marker can be touched, and how far from the track a finger may stray while it drags one. */
export const TOUCH_DIMENSIONS = { height: 50, width: 50, borderRadius: 15, slipDisplacement: 200 }

type Listener = (values: number[]) => void

export const DEFAULT_PROPS = {
  /** One marker, or two. */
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
  /** Two markers may stand in one place. */
  allowOverlap: false,
  /** The marker goes from step to step, also while it is dragged. */
  snapped: false,
  minMarkerOverlapDistance: 0,
  testID: '',
  /** A press on the track brings the marker there. */
  enableSliderClick: false,
  /** Credits are whole numbers. */
  adCreditsEnabled: false
}

export type SliderSettings = typeof DEFAULT_PROPS
