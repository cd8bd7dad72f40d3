import { createContext, type ReactNode, useContext } from 'react'
import appStore, { type AppStore } from './AppStore'

export const storeContext = createContext<AppStore | null>(null)

export function StoreProvider({ children, value = appStore }: { children?: ReactNode; value?: AppStore }) {
  return <storeContext.Provider value={value}>{children}</storeContext.Provider>
}

export function useStore(): AppStore {
  const store = useContext(storeContext)
  if (!store) throw new Error('useStore must be used within a StoreProvider.')
  return store
}
