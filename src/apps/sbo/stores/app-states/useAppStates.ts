import { useMemo, useState } from 'react'
import { createSharedState } from '../createSharedState'

function useFlags() {
  const [isBulkActionMode, setIsBulkActionMode] = useState<boolean>()
  const [displayRemainingCreditsTooltip, setDisplayRemainingCreditsTooltip] = useState(false)
  const [showMarketWatchIntroPopup, setShowMarketWatchIntroPopup] = useState(true)
  const [showQuarloOnboardingTooltip, setShowQuarloOnboardingTooltip] = useState(false)
  return useMemo(
    () => ({
      /** The agent chooses among their listings; the tabs make room for what can be done with them. */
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

/** What several screens show or hide together. It begins anew with every start. */
export const [AppStateProvider, useAppStates] = createSharedState(
  useFlags,
  'useAppState must be used within a AppStateProvider'
)
