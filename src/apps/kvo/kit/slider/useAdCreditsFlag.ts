import { createContext, useContext } from 'react'
import { useStore } from '../../stores/StoreProvider'

/** Whether the running campaign is paid for with ad credits. New campaigns may use the other type of credits. */
export const paidInAdCreditsContext = createContext<boolean | undefined>(undefined)

/** Whether listings are promoted with ad credits instead of prime credits. Only for observer components. */
export function useAdCreditsFlag(): boolean {
  const isRunningPaidInAdCredits = useContext(paidInAdCreditsContext)
  const isNewPaidInAdCredits = Boolean(useStore().features.data['promoted-listing-adcredits'])
  return isRunningPaidInAdCredits ?? isNewPaidInAdCredits
}
