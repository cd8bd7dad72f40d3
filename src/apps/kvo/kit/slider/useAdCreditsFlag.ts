import { createContext, useContext } from 'react'
import { useStore } from '../../stores/StoreProvider'

/** Whether a running campaign uses ad credits. It keeps its type of credits, whatever new campaigns use. */
export const paidInAdCreditsContext = createContext<boolean | undefined>(undefined)

/** Whether listings are promoted with ad credits instead of prime credits. Only for observer components. */
export function useAdCreditsFlag(): boolean {
  const isRunningPaidInAdCredits = useContext(paidInAdCreditsContext)
  const isNewPaidInAdCredits = Boolean(useStore().features.data['promoted-listing-adcredits'])
  return isRunningPaidInAdCredits ?? isNewPaidInAdCredits
}
