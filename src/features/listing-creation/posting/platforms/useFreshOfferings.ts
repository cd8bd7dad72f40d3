import { useFocusEffect } from '@react-navigation/native'
import { useAtomValue, useSetAtom } from 'jotai'
import { useCallback } from 'react'
import { AppState } from 'react-native'
import { offeringsAtom, refreshOfferingsAtom } from './productAtoms'

/** Reloads prices and balances when the screen opens, or the agent returns to the app, perhaps with new credits. */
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
