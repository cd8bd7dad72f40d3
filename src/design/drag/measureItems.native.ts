import type { LayoutRectangle, View } from 'react-native'

/** Phones tell of every new place by themselves. */
export const measureItems = (_grid: View | null): LayoutRectangle[] => []
