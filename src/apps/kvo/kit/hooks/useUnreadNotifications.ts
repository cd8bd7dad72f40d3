import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useStore } from '../../stores/StoreProvider'

/** Asks what is new in market watch whenever the screen comes to the front, for agents who have it. */
export function useUnreadNotifications(): void {
  const store = useStore()
  const hasMarketWatch = !!store.features.data['enable-market-watch-app']
  useFocusEffect(
    useCallback(() => {
      if (hasMarketWatch) store.ifThere('marketWatchService')?.getUnreadNotificationsCount()
    }, [store, hasMarketWatch])
  )
}
