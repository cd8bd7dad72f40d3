import { useMemo, useState } from 'react'
import { createSharedState } from '../createSharedState'

function useFlags() {
  const [isBulkActionMode, setIsBulkActionMode] = useState<boolean>()
  const [displayRemainingCreditsTooltip, setDisplayRemainingCreditsTooltip] = useState(false)
  const [showMarketWatchIntroPopup, setShowMarketWatchIntroPopup] = useState(true)
  const [showQuarloOnboardingTooltip, setShowQuarloOnboardingTooltip] = useState(false)
  return useMemo(
    () => ({
      /** Whether the agent is selecting listings for a bulk action. The tab bar is hidden meanwhile. */
      isBulkActionMode,
      setIsBulkActionMode,
      displayRemainingCreditsTooltip,
      setDisplayRemainingCreditsTooltip,
      showMarketWatchIntroPopup,
      setShowMarketWatchIntroPopup,
      showQuarloOnboardingTooltip,
      setShowQuarloOnboardingTooltip
    }),
    [isBulkActionMode, displayRemainingCreditsTooltip, showMarketWatchIntroPopup, showQuarloOnboardingTooltip]
  )
}

/** UI state that several screens share. Resets when the app restarts. */
export const [AppStateProvider, useAppStates] = createSharedState(
  useFlags,
  'useAppState must be used within a AppStateProvider'
)
