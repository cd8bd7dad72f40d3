import type { PixelRectangle } from '@platform/photos/CroppedPicture'

export interface Size {
  width: number
  height: number
}

export interface Rectangle extends Size {
  x: number
  y: number
}

/** A point p of the image appears at (p + translation − centre) × scale + centre. */
export interface Zoom {
  scale: number
  translateX: number
  translateY: number
}

/** Returns the largest rectangle with this aspect ratio that fits into the area, centred. */
export function fitInto(area: Size, shape: Size): Rectangle {
  const scale = Math.min(area.width / shape.width, area.height / shape.height)
  const width = shape.width * scale
  const height = shape.height * scale
  return { x: (area.width - width) / 2, y: (area.height - height) / 2, width, height }
}

/** Returns the position and size of the whole image in the area, without any zoom. */
function displayedPicture(area: Size, picture: Size): Rectangle {
  const displayed = fitInto(area, picture)
  if (!(displayed.width > 0 && displayed.height > 0)) throw new Error('Could not calculate actual image size')
  return displayed
}

/** Returns the part of the image inside the crop frame, in pixels of the original image. */
export function framedPixels(frame: Rectangle, picture: Size, area: Size, zoom: Zoom): PixelRectangle {
  const displayed = displayedPicture(area, picture)
  const toPixels = picture.width / displayed.width
  const cropAlong = (start: number, length: number, areaLength: number, shift: number, from: number, shown: number) => {
    const centre = areaLength / 2
    const size = length / zoom.scale
    const origin = Math.max(0, Math.min((start - centre) / zoom.scale + centre - shift - from, shown - size))
    const pixels = Math.round(shown * toPixels)
    const cutLength = Math.min(Math.max(1, Math.round(Math.min(size, shown - origin) * toPixels)), pixels)
    // Rounding both values could move the end of the crop beyond the edge of the image.
    return { origin: Math.min(Math.round(origin * toPixels), pixels - cutLength), cutLength }
  }
  const horizontal = cropAlong(frame.x, frame.width, area.width, zoom.translateX, displayed.x, displayed.width)
  const vertical = cropAlong(frame.y, frame.height, area.height, zoom.translateY, displayed.y, displayed.height)
  return {
    originX: horizontal.origin,
    originY: vertical.origin,
    width: horizontal.cutLength,
    height: vertical.cutLength
  }
}

const maxZoomFactor = 5

/** Returns the nearest zoom at which the image fills the whole frame. */
export function keepFrameFilled(zoom: Zoom, frame: Size, picture: Size, area: Size): Zoom {
  const displayed = displayedPicture(area, picture)
  const smallest = Math.max(frame.width / displayed.width, frame.height / displayed.height)
  const scale = Math.min(Math.max(zoom.scale, smallest), smallest * maxZoomFactor)
  const limitShift = (shift: number, shown: number, framed: number) => {
    const maxShift = Math.max(0, (shown - framed / scale) / 2)
    return Math.min(Math.max(shift, -maxShift), maxShift)
  }
  return {
    scale,
    translateX: limitShift(zoom.translateX, displayed.width, frame.width),
    translateY: limitShift(zoom.translateY, displayed.height, frame.height)
  }
}
