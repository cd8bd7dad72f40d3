import { useEffectEvent } from '@platform/useEffectEvent'
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useIsChosen } from './useIsChosen'

/** Calls `act` on every navigation while another tab is selected. A screen above the tab doesn't count. */
export function useTabLeft(act: () => void) {
  const navigation = useNavigation()
  const isChosen = useIsChosen()
  const styles = useEffectEvent(() => {
    if (!isChosen()) act()
  })
  useEffect(() => navigation.addListener('state', () => styles()), [navigation])
}
