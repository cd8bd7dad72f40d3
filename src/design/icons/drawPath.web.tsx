import type { ReactElement } from 'react'
// @ts-expect-error: only in the browser. Imported by its name, it does not bring the whole library along.
import { unstable_createElement } from 'react-native'

const createElement: (tag: string, props: object) => ReactElement = unstable_createElement

/** The browser draws vectors itself, far faster than through the drawing library. */
export const drawPath = (path: string, frame: { fill?: string; viewBox: string }) =>
  createElement('svg', { ...frame, children: <path d={path} /> })
