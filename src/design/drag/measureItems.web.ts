import type { LayoutRectangle, View } from 'react-native'

/** Measures the items, because in browsers `onLayout` reports new sizes, but not new positions. */
export const measureItems = (grid: View | null): LayoutRectangle[] =>
  Array.from((grid as unknown as HTMLElement | null)?.children ?? [], item => {
    const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = item as HTMLElement
    return { x, y, width, height }
  })
