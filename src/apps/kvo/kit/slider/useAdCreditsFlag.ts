import { createContext, useContext } from 'react'
import { useStore } from '../../stores/StoreProvider'

/** Of a campaign that runs: it keeps the credits it was begun with, whatever new ones take. */
export const paidInAdCreditsContext = createContext<boolean | undefined>(undefined)

/** Whether listings are promoted with ad credits, and not with prime credits. For observers. */
export function useAdCreditsFlag(): boolean {
  const isOwn = useContext(paidInAdCreditsContext)
  const isForNew = Boolean(useStore().features.data['promoted-listing-adcredits'])
  return isOwn ?? isForNew
}
