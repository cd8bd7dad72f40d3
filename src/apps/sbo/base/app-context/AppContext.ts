import { createContext, useContext } from 'react'
import type { AppContextValue } from './AppContextValue'
import { createAppContext } from './createAppContext'

let usual: AppContextValue | undefined

/** Only internal builds provide another one: testers choose the back end. */
export const AppContext = createContext<AppContextValue | undefined>(undefined)

/** The addresses of the flavour's services and pages, and the services that are made with them. */
export function useAppContext(): AppContextValue {
  const provided = useContext(AppContext)
  if (provided) return provided
  usual ??= createAppContext('production')
  return usual
}
