import { watchBackPresses } from '@platform/backPresses'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'

/** Asks the handler at every back press while the screen is in front; true keeps the press from going further. */
export function useFocusEffectBackHandler(handler: () => boolean | null | undefined) {
  useFocusEffect(useCallback(() => watchBackPresses(handler), [handler]))
}
