import { useCallback, useMemo, useState } from 'react'
import type { TierOption } from '../../base/quotes/Quote'

/** The tier that is chosen for the listing. */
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
      /** The tiers that the agent chooses from, with the choice. */
      upgradeOptions,
      setUpgradeOptions,
      /** The chosen tier is to renew itself. */
      enabledAutoUpgrade,
      setEnabledAutoUpgrade,
      /** It is to be published on the main brand's marketplace as well. */
      isPostCrossListing,
      setIsPostCrossListing,
      /** A new listing has gone online; the listings take it down. */
      successPublishListing,
      setSuccessPublishListing,
      clearStep4State
    }),
    [upgradeOptions, enabledAutoUpgrade, isPostCrossListing, successPublishListing, clearStep4State]
  )
}
