import { useIsFocused } from '@react-navigation/native'
import { useLayoutEffect, useRef, useState } from 'react'
import { useAdCreditsFlag } from '../../kit/slider/useAdCreditsFlag'
import { type CampaignSettings, getSelectedCampaignConfig, settingsOf } from '../../stores/ad-products/campaignConfig'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'

interface Opening {
  /** Set this on the first screen of a campaign, which opens it. Later screens continue with the open campaign. */
  isFirstScreen?: boolean
  /** Current settings of a running campaign. Defaults to what the service suggests. */
  settings?: CampaignSettings
}

/**
 * Keeps this listing's campaign open in the store, even if another screen has opened another one meanwhile. The agent's
 * changes survive a reload. Use in observers only.
 */
export function useOpenedCampaign(listingId: number, { isFirstScreen = false, settings }: Opening = {}) {
  const { auth, promotedListingService: service } = useStore()
  const hasAdCredits = useAdCreditsFlag()
  const isFocused = useIsFocused()
  const [openedId, setOpenedId] = useState(isFirstScreen ? undefined : listingId)
  const latestSettings = useRef(settings)
  const isOpen = openedId === listingId && service.openListingId === String(listingId)
  const isReady = isOpen && service.hasConfigOf(listingId)

  const applySettings = (newSettings: CampaignSettings) => {
    const { campaignConfigData: config } = service
    if (config && service.hasConfigOf(listingId)) {
      service.setCampaignConfig(getSelectedCampaignConfig(config, hasAdCredits, newSettings, settings?.budget))
    }
  }
  const load = async () => {
    if (service.hasConfigOf(listingId)) latestSettings.current = settingsOf(service.selectedCampaignConfig)
    await service.fetchCampaignConfig(listingId, hasAdCredits)
    if (latestSettings.current) applySettings(latestSettings.current)
  }

  const isDue = isFocused && auth.isLoggedIn && (!isOpen || service.requestRefetchCampaignConfig)
  // biome-ignore lint/correctness/useExhaustiveDependencies: reads once for each opening
  useLayoutEffect(() => {
    if (!isDue) return
    if (!isOpen) {
      service.openCampaign(listingId)
      latestSettings.current = settings
      setOpenedId(listingId)
    }
    change(service, { requestRefetchCampaignConfig: false })
    void load()
  }, [isDue])

  return {
    isReady,
    hasFailed: isOpen && !isReady && Boolean(service.fetchStatus.error),
    retry: () => void load(),
    choose: (changes: Partial<CampaignSettings>) =>
      applySettings({ ...settingsOf(service.selectedCampaignConfig), ...changes })
  }
}
