import { invokeAtom } from '@core/results/rootContainer'
import { useStore } from 'jotai'
import { useEffect, useRef } from 'react'
import { RefreshAgentProfileUseCase } from '../data/profileUseCases'

/**
 * Reloads the profile when the agent leaves a screen whose last save got no response, because the service may have
 * saved the change. Reloading any earlier would make the form look saved, so that the agent couldn't save it again.
 */
export function useReloadAfterUnconfirmedSave(): (hasUnknownOutcome: boolean) => void {
  const store = useStore()
  const screen = useRef({ isOpen: false, hasUnknownOutcome: false })
  const reload = () => void store.get(invokeAtom)(RefreshAgentProfileUseCase).subscribe()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the store stays the same
  useEffect(() => {
    const { current } = screen
    current.isOpen = true
    return () => {
      current.isOpen = false
      if (current.hasUnknownOutcome) reload()
    }
  }, [])
  return hasUnknownOutcome => {
    screen.current.hasUnknownOutcome = hasUnknownOutcome
    if (hasUnknownOutcome && !screen.current.isOpen) reload()
  }
}
