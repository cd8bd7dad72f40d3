import { comparer } from 'mobx'
import { createContext, useContext, useState, useSyncExternalStore } from 'react'
import type { Lcv3Store } from './Lcv3Store'
import type { StorePath, ValueAt } from './paths'
import { isDeepEqual, valueAt } from './records'

export const Lcv3Context = createContext({} as Lcv3Store)

/** The store, for event handlers and operations. To re-render on changes, use the hooks below. */
export const useLcv3Store = (): Lcv3Store => useContext(Lcv3Context)

/** Selects a value from the store. The component re-renders only when the value has changed. */
export function useLcv3Selector<T>(select: (store: Lcv3Store) => T): T {
  const store = useLcv3Store()
  const [last] = useState<{ value?: T }>(() => ({}))
  return useSyncExternalStore(store.subscribe, () => {
    const value = select(store)
    // The shallow comparison comes first, so that long lists of options aren't serialised at every keystroke.
    const isSame = 'value' in last && (comparer.shallow(value, last.value) || isDeepEqual(value, last.value))
    if (!isSame) last.value = value
    return last.value as T
  })
}

export const useStoreValue = <P extends StorePath>(path: P): ValueAt<P> =>
  useLcv3Selector(store => valueAt(store, path) as ValueAt<P>)

const noPaths: readonly StorePath[] = []

/** Selects the values at several paths. The returned object stays the same until one of the values changes. */
export const useCustomSelector = (paths = noPaths): Readonly<Record<string, unknown>> =>
  useLcv3Selector(store => Object.fromEntries(paths.map(path => [path, valueAt(store, path) ?? null])))
