import { useEffectEvent } from '@platform/useEffectEvent'
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useIsTabSelected } from './useIsTabSelected'

/** Calls `act` on every navigation while another tab is selected. A screen above the tab doesn't count. */
export function useTabLeave(act: () => void) {
  const navigation = useNavigation()
  const isChosen = useIsTabSelected()
  const styles = useEffectEvent(() => {
    if (!isChosen()) act()
  })
  useEffect(() => navigation.addListener('state', () => styles()), [navigation])
}
