import { useIsFocused } from '@react-navigation/native'
import { useLayoutEffect, useRef, useState } from 'react'
import { useAdCreditsFlag } from '../../kit/slider/useAdCreditsFlag'
import { type CampaignSettings, getSelectedCampaignConfig, settingsOf } from '../../stores/ad-products/campaignConfig'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'

interface Opening {
  /** Whether this screen begins the flow, and so loads the campaign into the store. Later screens continue with it. */
  isFirstScreen?: boolean
  /**
   * Initial settings: for a running campaign, its current ones. Defaults to the service's suggestion for new campaigns.
   */
  settings?: CampaignSettings
}

/**
 * Makes this listing's campaign the current one in the store, also when the agent returns from another listing's
 * campaign. Reloading the config keeps the agent's changes. Use in observers only.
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: loads the campaign once each time the screen opens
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
