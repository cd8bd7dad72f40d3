import { useScreenEventTracker } from '@core/analytics/useScreenEventTracker'
import { atom, useSetAtom } from 'jotai'
import { useCallback } from 'react'
import { agentIdAtom } from './state/hostAtoms'
import { packageTypeAtom } from './state/profileAtoms'

export const AGENT_PROFILE_CATEGORY = 'agent_profile_page'

/** Read only when an event is sent, so that changes don't render any screen again. */
const contextAtom = atom(null, get => ({ agent_id: get(agentIdAtom), package_type: get(packageTypeAtom) }))

/** Returns a function that tracks what the agent does on the profile. Each event includes the agent and the package. */
export function useProfileEvents() {
  const track = useScreenEventTracker()
  const readContext = useSetAtom(contextAtom)
  return useCallback(
    (label: string, eventData?: object) =>
      track(AGENT_PROFILE_CATEGORY, { label, eventData: { ...readContext(), ...eventData } }),
    [track, readContext]
  )
}
