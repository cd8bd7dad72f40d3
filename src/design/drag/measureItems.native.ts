import type { LayoutRectangle, View } from 'react-native'

/** Returns nothing, because on phones `onLayout` reports every new position. */
export const measureItems = (_grid: View | null): LayoutRectangle[] => []
