import { useRef } from 'react'
import { type DrawingProps, useDrawnChart } from './useDrawnChart'

/** Lets the charting library update the DOM itself, which is much faster than rendering everything with React. */
export function Drawing(props: DrawingProps) {
  const place = useRef<HTMLDivElement>(null)
  useDrawnChart(props, place)
  return <div ref={place} style={{ width: props.width, height: props.height }} />
}
