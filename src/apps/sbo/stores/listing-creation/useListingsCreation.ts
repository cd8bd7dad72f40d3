import { useCallback, useMemo, useState } from 'react'
import type { TierOption } from '../../base/quotes/Quote'
import { createSharedState } from '../createSharedState'

function useTierChoice() {
  const [upgradeOptions, setUpgradeOptions] = useState<TierOption[]>()
  const [enabledAutoUpgrade, setEnabledAutoUpgrade] = useState(false)
  const [sufficientPremiumImages, setSufficientPremiumImages] = useState(false)
  const [accountExpired, setAccountExpired] = useState(false)
  const [successSaveDraft, setSuccessSaveDraft] = useState(false)
  const [successPublishListing, setSuccessPublishListing] = useState(false)
  const clearStep4State = useCallback(() => {
    setUpgradeOptions([])
    setEnabledAutoUpgrade(false)
  }, [])
  return useMemo(
    () => ({
      /** The tiers that the agent chooses from, with the choice. */
      upgradeOptions,
      setUpgradeOptions,
      /** The chosen tier is to renew itself. */
      enabledAutoUpgrade,
      setEnabledAutoUpgrade,
      /** The listing has the five photos that a premium one needs. */
      sufficientPremiumImages,
      setSufficientPremiumImages,
      accountExpired,
      setAccountExpired,
      /** The agent has left the editor with a new draft; the listings take it down. */
      successSaveDraft,
      setSuccessSaveDraft,
      /** The same after a new listing has gone online. */
      successPublishListing,
      setSuccessPublishListing,
      clearStep4State
    }),
    [
      upgradeOptions,
      enabledAutoUpgrade,
      sufficientPremiumImages,
      accountExpired,
      successSaveDraft,
      successPublishListing,
      clearStep4State
    ]
  )
}

/** What the agent has chosen for the listing that they write or upgrade. */
export const [ListingCreationProvider, useListingsCreation] = createSharedState(
  useTierChoice,
  'useListingsCreation must be used within a ListingCreationProvider'
)
