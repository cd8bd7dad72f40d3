import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { useStore } from '../../../stores/StoreProvider'

/** Registers a screen that loads data when it opens. The store has to know the screen before the first request. */
export function useRequestingScreen(): void {
  const { unitInsightsData } = useStore()
  const navigation = useNavigation()
  useLayoutEffect(() => unitInsightsData.registerScreen(navigation), [unitInsightsData, navigation])
}
