import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useIsTabSelected } from './useIsTabSelected'

/** Calls `act` when the agent switches to another tab, but not when a screen opens above this one. */
export function useTabLeave(act: () => void) {
  const navigation = useNavigation()
  const isSelected = useIsTabSelected()
  const onNavigation = useEffectEvent(() => {
    if (!isSelected()) act()
  })
  useEffect(() => navigation.addListener('state', () => onNavigation()), [navigation])
}
