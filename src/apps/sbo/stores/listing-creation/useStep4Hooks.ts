import { useCallback, useMemo, useState } from 'react'
import type { TierOption } from '../../base/quotes/Quote'

/** State of the step in which the agent selects a tier. */
export function useStep4Hooks() {
  const [upgradeOptions, setUpgradeOptions] = useState<TierOption[]>()
  const [enabledAutoUpgrade, setEnabledAutoUpgrade] = useState(false)
  const [isPostCrossListing, setIsPostCrossListing] = useState(false)
  const [successPublishListing, setSuccessPublishListing] = useState(false)
  const clearStep4State = useCallback(() => {
    setUpgradeOptions([])
    setEnabledAutoUpgrade(false)
    setIsPostCrossListing(false)
  }, [])
  return useMemo(
    () => ({
      /** The available tiers, including which one is selected. */
      upgradeOptions,
      setUpgradeOptions,
      /** Whether the selected tier renews automatically. */
      enabledAutoUpgrade,
      setEnabledAutoUpgrade,
      /** Whether to publish the listing on Kelvaro, too. */
      isPostCrossListing,
      setIsPostCrossListing,
      /** Set when a new listing has gone online. The listings screen resets it. */
      successPublishListing,
      setSuccessPublishListing,
      clearStep4State
    }),
    [upgradeOptions, enabledAutoUpgrade, isPostCrossListing, successPublishListing, clearStep4State]
  )
}
