import {
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useMemo,
  useState,
  useSyncExternalStore
} from 'react'

interface Store<T> {
  value: T
  listeners: Set<() => void>
}

const none: Store<object> = { value: {}, listeners: new Set() }

/**
 * State that several features share: a provider, which holds what `useValue` gives, and the hook that reads it.
 * Readers are drawn again only when a member changes that they have read:
 *
 *   export const [AppStateProvider, useAppStates] = createSharedState(useAppStateFlags)
 *   const { isBulkActionMode } = useAppStates()
 *
 * Without a provider above, the hook fails with `misuse`, or else gives an empty record.
 *
 * A second hook gives a function that reads the value as it is when it is called. It never draws anything again.
 */
export function createSharedState<T extends object, P extends object = object>(
  useValue: (props: P) => T,
  misuse?: string
) {
  const StoreContext = createContext<Store<T> | undefined>(undefined)

  // biome-ignore lint/correctness/noComponentHookFactories: called once, when a module loads
  function Provider({ children, ...props }: PropsWithChildren<P>) {
    const value = useValue(props as P)
    const [store] = useState<Store<T>>(() => ({ value, listeners: new Set() }))
    // Whoever is drawn with the provider has the newest value at once: a field would lose its caret otherwise.
    store.value = value
    // biome-ignore lint/correctness/useExhaustiveDependencies: the others hear of each value, once those have taken it
    useEffect(() => {
      for (const listener of [...store.listeners]) listener()
    }, [store, value])
    return <StoreContext.Provider value={store}>{children}</StoreContext.Provider>
  }

  // biome-ignore lint/correctness/noComponentHookFactories: called once, when a module loads
  function useStore(): Store<T> {
    const store = useContext(StoreContext) ?? (none as Store<T>)
    if (misuse && store === none) throw new Error(misuse)
    return store
  }

  // biome-ignore lint/correctness/noComponentHookFactories: called once, when a module loads
  function useShared(): T {
    const store = useStore()
    const reader = useMemo(() => createReader(store), [store])
    return useSyncExternalStore(reader.subscribe, reader.current, reader.current)
  }

  // biome-ignore lint/correctness/noComponentHookFactories: called once, when a module loads
  function useSharedNow(): () => T {
    const store = useStore()
    return () => store.value
  }
  return [Provider, useShared, useSharedNow] as const
}

/** Gives the same record until a member that was read has changed. */
function createReader<T extends object>(store: Store<T>) {
  const read = new Map<PropertyKey, unknown>()
  const now = (name: PropertyKey) => store.value[name as keyof T]
  const makeRecord = () => {
    const get = (_: T, name: PropertyKey) => {
      // What is read later, as on a press, is the newest, too.
      const value = now(name)
      read.set(name, value)
      return value
    }
    return new Proxy({ ...store.value }, { get })
  }
  let record = makeRecord()
  return {
    subscribe(listener: () => void) {
      store.listeners.add(listener)
      return () => void store.listeners.delete(listener)
    },
    current() {
      if ([...read].some(([name, value]) => !Object.is(value, now(name)))) {
        read.clear()
        record = makeRecord()
      }
      return record
    }
  }
}
