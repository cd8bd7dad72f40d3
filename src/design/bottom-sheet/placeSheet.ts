import { Dimensions } from 'react-native'

export const MIN_SNAP_HEIGHT = 200
/** Height of the area at a sheet's top by which it can be dragged. Lists further down can still scroll. */
export const MIN_HEADER_HEIGHT = 48
/** A sheet closes if it is released further than this below its open position, in points. */
export const OFFSET_PADDING = 28
const MIN_TOP_SPACE = 48

export type SnapHeight = number | string

/** Converts a snap height to points. "50%" is half the window. */
export function parseHeight(value?: SnapHeight, finalHeight = Dimensions.get('window').height) {
  if (typeof value === 'number') return value
  if (typeof value !== 'string' || !value.endsWith('%')) return 0
  return (finalHeight * (Number.parseFloat(value) || 0)) / 100
}

interface SheetLayout {
  snapHeight?: SnapHeight
  isFullScreen: boolean
  /** Height of the sheet's layer, which fills the window. */
  finalHeight: number
  keyboardHeight: number
}

/**
 * Returns the sheet's height, and its distance from the top of the layer when open and when closed. Call this again
 * whenever the size of the window or the keyboard changes.
 */
export function placeSheet({ snapHeight, isFullScreen, finalHeight, keyboardHeight }: SheetLayout) {
  const availableHeight = finalHeight - keyboardHeight
  const MAX_SNAP_HEIGHT = availableHeight - MIN_TOP_SPACE
  const preferredHeight = Math.max(parseHeight(snapHeight, finalHeight), MIN_SNAP_HEIGHT)
  const height = isFullScreen ? availableHeight : Math.min(preferredHeight, MAX_SNAP_HEIGHT)
  return { height, SHOW_BOTTOM_SHEET: availableHeight - height, HIDE_BOTTOM_SHEET: finalHeight }
}
