import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { useStore } from '../../../stores/StoreProvider'

/** For each screen that asks for something as it opens. The store has to know of it before the first request. */
export function useAskingScreen(): void {
  const { unitInsightsData } = useStore()
  const navigation = useNavigation()
  useLayoutEffect(() => unitInsightsData.enter(navigation), [unitInsightsData, navigation])
}
