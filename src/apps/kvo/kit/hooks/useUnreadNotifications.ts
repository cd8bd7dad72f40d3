import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useStore } from '../../stores/StoreProvider'

/** Loads the number of unread market watch notifications whenever the screen gets the focus. */
export function useUnreadNotifications(): void {
  const store = useStore()
  const hasMarketWatch = !!store.features.data['enable-market-watch-app']
  useFocusEffect(
    useCallback(() => {
      if (hasMarketWatch) store.getIfAvailable('marketWatchService')?.getUnreadNotificationsCount()
    }, [store, hasMarketWatch])
  )
}
