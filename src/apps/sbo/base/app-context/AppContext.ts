import { createContext, useContext } from 'react'
import type { AppContextValue } from './AppContextValue'
import { createAppContext } from './createAppContext'

let defaultValue: AppContextValue | undefined

/** URLs and clients for the environment that a tester has selected. Only set in internal builds. */
export const AppContext = createContext<AppContextValue | undefined>(undefined)

/** Returns the URLs of Sembrio's services and web pages, and the clients for them. */
export function useAppContext(): AppContextValue {
  const provided = useContext(AppContext)
  if (provided) return provided
  defaultValue ??= createAppContext('production')
  return defaultValue
}
