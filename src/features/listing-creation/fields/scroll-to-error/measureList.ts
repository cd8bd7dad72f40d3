import type { FlatList, View } from 'react-native'

/** Resolves to the view's distance from the top of the window. */
export const topOf = (view: Pick<View, 'measureInWindow'>) =>
  new Promise<number>(resolve => view.measureInWindow((_left, top) => resolve(top)))

/** Returns the list's content container. */
// biome-ignore lint/suspicious/noExplicitAny: rows of any type
export const contentOf = (list: FlatList<any> | null | undefined): View | undefined =>
  (list?.getNativeScrollRef() as { getInnerViewRef?: () => View } | null | undefined)?.getInnerViewRef?.()
