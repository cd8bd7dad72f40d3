import type { ReactElement } from 'react'
// @ts-expect-error: only in the browser. Imported by its name, it does not bring the whole library along.
import { StyleSheet, unstable_createElement } from 'react-native'

const createElement: (tag: string, props: object) => ReactElement = unstable_createElement

/** The browser draws vectors itself, far faster than through the drawing library. What they mean, their control says. */
export const drawPath = (path: string, { style, ...frame }: { fill?: string; viewBox: string; style?: object }) =>
  createElement('svg', { 'aria-hidden': true, ...frame, style: [styles.drawing, style], children: <path d={path} /> })

// As on phones, a long text beside a drawing does not squeeze it.
const styles = StyleSheet.create({ drawing: { flexShrink: 0 } })
