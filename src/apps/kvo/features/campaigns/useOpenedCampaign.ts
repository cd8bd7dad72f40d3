import { useIsFocused } from '@react-navigation/native'
import { useLayoutEffect, useRef, useState } from 'react'
import { useAdCreditsFlag } from '../../kit/slider/useAdCreditsFlag'
import { type CampaignSettings, getChosenCampaignConfig, settingsOf } from '../../stores/ad-products/campaignConfig'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'

interface Opening {
  /** Whether the screen opens a campaign. Others continue with the open one. */
  isAnew?: boolean
  /** Current settings of a running campaign. Defaults to what the service suggests. */
  settings?: CampaignSettings
}

/**
 * Keeps this listing's campaign open in the store, even if another screen has opened another one meanwhile. The agent's
 * changes survive a reload. Use in observers only.
 */
export function useOpenedCampaign(listingId: number, { isAnew = false, settings }: Opening = {}) {
  const { auth, promotedListingService: service } = useStore()
  const hasAdCredits = useAdCreditsFlag()
  const isFocused = useIsFocused()
  const [openedId, setOpenedId] = useState(isAnew ? undefined : listingId)
  const chosen = useRef(settings)
  const isOpen = openedId === listingId && service.openListingId === String(listingId)
  const isReady = isOpen && service.hasConfigOf(listingId)

  const put = (wanted: CampaignSettings) => {
    const { campaignConfigData: answer } = service
    if (answer && service.hasConfigOf(listingId)) {
      service.setCampaignConfig(getChosenCampaignConfig(answer, hasAdCredits, wanted, settings?.budget))
    }
  }
  const read = async () => {
    if (service.hasConfigOf(listingId)) chosen.current = settingsOf(service.selectedCampaignConfig)
    await service.fetchCampaignConfig(listingId, hasAdCredits)
    if (chosen.current) put(chosen.current)
  }

  const isDue = isFocused && auth.isLoggedIn && (!isOpen || service.requestRefetchCampaignConfig)
  // biome-ignore lint/correctness/useExhaustiveDependencies: reads once for each opening
  useLayoutEffect(() => {
    if (!isDue) return
    if (!isOpen) {
      service.openCampaign(listingId)
      chosen.current = settings
      setOpenedId(listingId)
    }
    change(service, { requestRefetchCampaignConfig: false })
    void read()
  }, [isDue])

  return {
    isReady,
    hasFailed: isOpen && !isReady && Boolean(service.fetchStatus.error),
    retry: () => void read(),
    choose: (changes: Partial<CampaignSettings>) => put({ ...settingsOf(service.selectedCampaignConfig), ...changes })
  }
}
