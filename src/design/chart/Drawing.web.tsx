import { useRef } from 'react'
import { type DrawingProps, useDrawnChart } from './useDrawnChart'

/** The library changes only what differs in the page, which is much quicker than React drawing everything anew. */
export function Drawing(props: DrawingProps) {
  const place = useRef<HTMLDivElement>(null)
  useDrawnChart(props, place)
  return <div ref={place} style={{ width: props.width, height: props.height }} />
}
