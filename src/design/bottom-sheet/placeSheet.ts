import { Dimensions } from 'react-native'

export const MIN_SNAP_HEIGHT = 200
/** The sheet is dragged by this much of its top, so that lists further down scroll. */
export const MIN_HEADER_HEIGHT = 48
/** A sheet that is released further below its place goes away. */
export const OFFSET_PADDING = 28
/** What always stays free above a sheet. */
const TOP_ROOM = 48

export type SnapHeight = number | string

/** A height in points; "50%" is half of the window. */
export function parseHeight(value?: SnapHeight, finalHeight = Dimensions.get('window').height) {
  if (typeof value === 'number') return value
  if (typeof value !== 'string' || !value.endsWith('%')) return 0
  return (finalHeight * (Number.parseFloat(value) || 0)) / 100
}

interface Place {
  snapHeight?: SnapHeight
  isFullScreen: boolean
  /** Of the layer in which the sheet is drawn, which is as high as the window. */
  finalHeight: number
  keyboardHeight: number
}

/**
 * Where the sheet stands, down from the top of its layer. Computed anew whenever the window changes:
 * phones are turned, browsers are resized, keyboards come and go.
 */
export function placeSheet({ snapHeight, isFullScreen, finalHeight, keyboardHeight }: Place) {
  const room = finalHeight - keyboardHeight
  const MAX_SNAP_HEIGHT = room - TOP_ROOM
  const wanted = Math.max(parseHeight(snapHeight, finalHeight), MIN_SNAP_HEIGHT)
  const height = isFullScreen ? room : Math.min(wanted, MAX_SNAP_HEIGHT)
  return { height, SHOW_BOTTOM_SHEET: room - height, HIDE_BOTTOM_SHEET: finalHeight }
}
