import type { ReactElement } from 'react'
import * as ReactNative from 'react-native'

const { unstable_createElement: createElement } = ReactNative as unknown as {
  unstable_createElement: (tag: string, props: object) => ReactElement
}

/** The browser draws vectors itself, far faster than through the drawing library. */
export const drawPath = (path: string, frame: { fill?: string; viewBox: string }) =>
  createElement('svg', { ...frame, children: <path d={path} /> })
