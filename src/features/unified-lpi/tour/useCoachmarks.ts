import { useSetAtom } from 'jotai'
import { useEffect } from 'react'
import { useUnifiedLPIConfig } from '../state/configAtom'
import { LPI_ONBOARDING_SEEN_KEY, unifiedLPIStorage } from '../state/unifiedLPIStorage'
import { startTourAtom } from './coachmarkAtoms'

/** Starts the tour when the screen opens, if the agent has already seen the onboarding. */
export function useCoachmarks() {
  const { locale } = useUnifiedLPIConfig()
  const start = useSetAtom(startTourAtom)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each language has its own tour
  useEffect(() => {
    if (unifiedLPIStorage.isSet(LPI_ONBOARDING_SEEN_KEY)) start()
  }, [start, locale])
}
