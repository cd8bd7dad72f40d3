import { useRef } from 'react'
import { type DrawingProps, useChartInstance } from './useChartInstance'

/** Lets the charting library update the DOM itself, which is much faster than rendering everything with React. */
export function Drawing(props: DrawingProps) {
  const container = useRef<HTMLDivElement>(null)
  useChartInstance(props, container)
  return <div ref={container} style={{ width: props.width, height: props.height }} />
}
