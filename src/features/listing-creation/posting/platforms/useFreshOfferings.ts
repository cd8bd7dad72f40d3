import { useFocusEffect } from '@react-navigation/native'
import { useAtomValue, useSetAtom } from 'jotai'
import { useCallback } from 'react'
import { AppState } from 'react-native'
import { offeringsAtom, refreshOfferingsAtom } from './productAtoms'

/** Reads prices and balances when the screen opens, and when the agent returns, maybe from buying credits. */
export function useFreshOfferings() {
  const refresh = useSetAtom(refreshOfferingsAtom)
  useAtomValue(offeringsAtom)
  useFocusEffect(
    useCallback(() => {
      refresh()
      const returns = AppState.addEventListener('change', state => state === 'active' && refresh())
      return () => returns.remove()
    }, [refresh])
  )
}
