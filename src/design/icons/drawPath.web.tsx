import type { ReactElement } from 'react'
// @ts-expect-error: only exists in browsers. A named import doesn't load the whole library.
import { StyleSheet, unstable_createElement } from 'react-native'

const createElement: (tag: string, props: object) => ReactElement = unstable_createElement

/**
 * Renders the SVG element directly, far faster than with the drawing library. Screen readers skip it, because the
 * control around an icon has the label.
 */
export const drawPath = (path: string, { style, ...frame }: { fill?: string; viewBox: string; style?: object }) =>
  createElement('svg', { 'aria-hidden': true, ...frame, style: [styles.drawing, style], children: <path d={path} /> })

// As on phones, a long text next to the icon must not squeeze it.
const styles = StyleSheet.create({ drawing: { flexShrink: 0 } })
