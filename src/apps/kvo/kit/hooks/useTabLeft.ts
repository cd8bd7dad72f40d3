import { useEffectEvent } from '@platform/useEffectEvent'
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useIsChosen } from './useIsChosen'

/** Calls `act` while another tab is chosen, whenever that changes. A screen above the tab is no leaving. */
export function useTabLeft(act: () => void) {
  const navigation = useNavigation()
  const isChosen = useIsChosen()
  const look = useEffectEvent(() => {
    if (!isChosen()) act()
  })
  useEffect(() => navigation.addListener('state', () => look()), [navigation])
}
