import type { LayoutRectangle, View } from 'react-native'

/** Browsers tell when an item gets another size, but not when it gets another place. */
export const measureItems = (grid: View | null): LayoutRectangle[] =>
  Array.from((grid as unknown as HTMLElement | null)?.children ?? [], item => {
    const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = item as HTMLElement
    return { x, y, width, height }
  })
