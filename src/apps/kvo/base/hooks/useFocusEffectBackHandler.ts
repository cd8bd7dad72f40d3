import { watchBackPresses } from '@platform/navigation/backPresses'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'

/**
 * Calls the handler on back presses while the screen is focused. If it returns true, the default back action is
 * skipped.
 */
export function useFocusEffectBackHandler(handler: () => boolean | null | undefined) {
  useFocusEffect(useCallback(() => watchBackPresses(handler), [handler]))
}
