import { useFocusEffect } from '@react-navigation/native'
import { useAtomValue, useSetAtom } from 'jotai'
import { useCallback } from 'react'
import { AppState } from 'react-native'
import { offeringsAtom, refreshOfferingsAtom } from './productAtoms'

/**
 * Reloads prices and balances when the screen opens, and when the agent returns to the app, because they may have
 * bought credits.
 */
export function useFreshOfferings() {
  const refresh = useSetAtom(refreshOfferingsAtom)
  useAtomValue(offeringsAtom)
  useFocusEffect(
    useCallback(() => {
      refresh()
      const subscription = AppState.addEventListener('change', state => state === 'active' && refresh())
      return () => subscription.remove()
    }, [refresh])
  )
}
