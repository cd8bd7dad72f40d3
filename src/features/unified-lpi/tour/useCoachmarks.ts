import { useSetAtom } from 'jotai'
import { useEffect } from 'react'
import { useUnifiedLPIConfig } from '../state/configAtom'
import { LPI_ONBOARDING_SEEN_KEY, unifiedLPIStorage } from '../state/unifiedLPIStorage'
import { startTourAtom } from './coachmarkAtoms'

/** Starts the tour with the screen, once the onboarding has been seen. */
export function useCoachmarks() {
  const { locale } = useUnifiedLPIConfig()
  const start = useSetAtom(startTourAtom)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each language has a tour of its own
  useEffect(() => {
    if (unifiedLPIStorage.isSet(LPI_ONBOARDING_SEEN_KEY)) start()
  }, [start, locale])
}
