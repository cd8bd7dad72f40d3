import { createContext, useContext } from 'react'
import type { AppContextValue } from './AppContextValue'
import { createAppContext } from './createAppContext'

let defaultValue: AppContextValue | undefined

/** Undefined except in internal builds, where testers can choose the back end. */
export const AppContext = createContext<AppContextValue | undefined>(undefined)

/** Returns the addresses of Sembrio's services and pages, and the clients for them. */
export function useAppContext(): AppContextValue {
  const provided = useContext(AppContext)
  if (provided) return provided
  defaultValue ??= createAppContext('production')
  return defaultValue
}
