import { useEffectEvent } from '@platform/useEffectEvent'
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useIsTabSelected } from './useIsTabSelected'

/** Calls `act` on every navigation while another tab is selected. A screen above the tab doesn't count. */
export function useTabLeave(act: () => void) {
  const navigation = useNavigation()
  const isSelected = useIsTabSelected()
  const onNavigation = useEffectEvent(() => {
    if (!isSelected()) act()
  })
  useEffect(() => navigation.addListener('state', () => onNavigation()), [navigation])
}
