import { useLayoutEffect, useRef, useState } from 'react'
import type { HostInstance, View } from 'react-native'
import type { LayoutMeasure } from './placement'

interface Places {
  layoutMeasure: LayoutMeasure
  popoverLayoutMeasure?: LayoutMeasure
}

type Measurable = View & HostInstance

const emptyLayout: LayoutMeasure = { x: 0, y: 0, width: 0, height: 0 }

/**
 * Returns the anchor's position in the overlay and the size of the box. Both stay up to date while the overlay is open.
 */
export function usePopoverLayout(isVisible: boolean) {
  const anchor = useRef<Measurable>(null)
  const overlay = useRef<Measurable>(null)
  const box = useRef<Measurable>(null)
  const [places, setPlaces] = useState<Places>({ layoutMeasure: emptyLayout })

  const measure = () => {
    // Measure the anchor's child, because the view around it may be stretched.
    const target = (anchor.current?.firstElementChild ?? anchor.current)?.getBoundingClientRect?.()
    const origin = overlay.current?.getBoundingClientRect?.()
    const size = box.current?.getBoundingClientRect?.()
    if (!target || !origin || !size) return

    // Subtract the overlay's position: on phones, the overlay may include the status bar, but the screen doesn't.
    const next: Places = {
      layoutMeasure: { x: target.x - origin.x, y: target.y - origin.y, width: target.width, height: target.height },
      popoverLayoutMeasure: { x: 0, y: 0, width: size.width, height: size.height }
    }
    setPlaces(current => (JSON.stringify(current) === JSON.stringify(next) ? current : next))
  }

  // Measure after every render, because no event reports that the screen behind has moved the anchor.
  useLayoutEffect(() => {
    if (isVisible) measure()
  })

  return { anchor, overlay, box, measure, ...places }
}
