import { useScreenEventTracker } from '@core/analytics/useScreenEventTracker'
import { atom, useSetAtom } from 'jotai'
import { useCallback } from 'react'
import { agentIdAtom } from './state/hostAtoms'
import { packageTypeAtom } from './state/profileAtoms'

export const AGENT_PROFILE_CATEGORY = 'agent_profile_page'

/** Read when an event is sent, so that no screen is drawn anew for it. */
const contextAtom = atom(null, get => ({ agent_id: get(agentIdAtom), package_type: get(packageTypeAtom) }))

/** Reports what the agent does on the profile: the label, and what it is about beside the agent and the package. */
export function useProfileEvents() {
  const track = useScreenEventTracker()
  const readContext = useSetAtom(contextAtom)
  return useCallback(
    (label: string, eventData?: object) =>
      track(AGENT_PROFILE_CATEGORY, { label, eventData: { ...readContext(), ...eventData } }),
    [track, readContext]
  )
}
