import { useLayoutEffect, useRef, useState } from 'react'
import type { HostInstance, View } from 'react-native'
import type { LayoutMeasure } from './placement'

interface Places {
  layoutMeasure: LayoutMeasure
  popoverLayoutMeasure?: LayoutMeasure
}

type Measurable = View & HostInstance

const nowhere: LayoutMeasure = { x: 0, y: 0, width: 0, height: 0 }

/** Where the anchor lies in the overlay, and how large the box is; up to date while the overlay is open. */
export function usePlaces(isVisible: boolean) {
  const anchor = useRef<Measurable>(null)
  const overlay = useRef<Measurable>(null)
  const box = useRef<Measurable>(null)
  const [places, setPlaces] = useState<Places>({ layoutMeasure: nowhere })

  const measure = () => {
    // The holder may be stretched; its child is what the user sees.
    const target = (anchor.current?.firstElementChild ?? anchor.current)?.getBoundingClientRect?.()
    const origin = overlay.current?.getBoundingClientRect?.()
    const size = box.current?.getBoundingClientRect?.()
    if (!target || !origin || !size) return

    // On phones the overlay may begin above the status bar, and the screen's coordinates below it.
    const next: Places = {
      layoutMeasure: { x: target.x - origin.x, y: target.y - origin.y, width: target.width, height: target.height },
      popoverLayoutMeasure: { x: 0, y: 0, width: size.width, height: size.height }
    }
    setPlaces(known => (JSON.stringify(known) === JSON.stringify(next) ? known : next))
  }

  // After every render, as nothing tells when the screen behind moves the anchor.
  useLayoutEffect(() => {
    if (isVisible) measure()
  })

  return { anchor, overlay, box, measure, ...places }
}
