import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { useSetAtom } from 'jotai'
import { useState } from 'react'
import { LPI_ONBOARDING_SEEN_KEY, unifiedLPIStorage } from '../state/unifiedLPIStorage'
import { startTourAtom } from './coachmarkAtoms'

const OnboardingWindow = lazyComponent(
  async () => (await import('./OnboardingWindow')).OnboardingWindow,
  () => null
)

/**
 * Introduces the insights when an agent first opens them, and offers a tour. If the agent closes the introduction, the
 * tour starts at the next visit.
 */
export function Onboarding() {
  const [isDue, setDue] = useState(() => !unifiedLPIStorage.isSet(LPI_ONBOARDING_SEEN_KEY))
  const start = useSetAtom(startTourAtom)
  if (!isDue) return null
  const end = () => {
    unifiedLPIStorage.set(LPI_ONBOARDING_SEEN_KEY)
    setDue(false)
  }
  return (
    <OnboardingWindow
      onClose={end}
      onFinish={() => {
        end()
        start()
      }}
    />
  )
}
