import { useNavigation, usePreventRemove } from '@react-navigation/native'
import { useEffect } from 'react'
import { NOOP } from '../../base/constants/common'
import { useBackHandler } from '../../base/hooks/useBackHandler'
import type { ScreenNavigation } from '../../base/navigation/Routes'

/** While credits are being spent, no way back leads off the screen: the agent hears the outcome there. */
export function useHeldScreen(isHeld: boolean) {
  const navigation = useNavigation<ScreenNavigation>()
  useBackHandler(() => true, isHeld)
  usePreventRemove(isHeld, NOOP)
  useEffect(() => navigation.setOptions({ gestureEnabled: !isHeld }), [navigation, isHeld])
}
