import { useFocusEffect } from '@react-navigation/native'
import { useAtomValue, useSetAtom } from 'jotai'
import { useCallback } from 'react'
import { AppState } from 'react-native'
import { loadPlatformPostingActionAtom, offeringsAtom } from './productAtoms'

/** Reads prices and balances when the screen opens, and when the agent returns, maybe from buying credits. */
export function useFreshOfferings() {
  const load = useSetAtom(loadPlatformPostingActionAtom)
  useAtomValue(offeringsAtom)
  useFocusEffect(
    useCallback(() => {
      load()
      const returns = AppState.addEventListener('change', state => state === 'active' && load())
      return () => returns.remove()
    }, [load])
  )
}
