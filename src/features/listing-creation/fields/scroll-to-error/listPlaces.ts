import type { FlatList, View } from 'react-native'

/** In the window. */
export const topOf = (view: Pick<View, 'measureInWindow'>) =>
  new Promise<number>(resolve => view.measureInWindow((_left, top) => resolve(top)))

/** What moves when a list is scrolled. */
// biome-ignore lint/suspicious/noExplicitAny: whatever its rows are
export const contentOf = (list: FlatList<any> | null | undefined): View | undefined =>
  (list?.getNativeScrollRef() as { getInnerViewRef?: () => View } | null | undefined)?.getInnerViewRef?.()
