import { useScreenEventTracker } from '@core/analytics/useScreenEventTracker'
import { atom, useSetAtom } from 'jotai'
import { useCallback } from 'react'
import { agentIdAtom } from './state/hostAtoms'
import { packageTypeAtom } from './state/profileAtoms'

export const AGENT_PROFILE_CATEGORY = 'agent_profile_page'

/** Fields of every event. They are read when an event is sent, so that a change doesn't re-render any screen. */
const contextAtom = atom(null, get => ({ agent_id: get(agentIdAtom), package_type: get(packageTypeAtom) }))

/**
 * Returns a function that sends analytics events about the profile. Each event includes the agent's ID and subscription
 * package.
 */
export function useProfileEvents() {
  const track = useScreenEventTracker()
  const readContext = useSetAtom(contextAtom)
  return useCallback(
    (label: string, eventData?: object) =>
      track(AGENT_PROFILE_CATEGORY, { label, eventData: { ...readContext(), ...eventData } }),
    [track, readContext]
  )
}
