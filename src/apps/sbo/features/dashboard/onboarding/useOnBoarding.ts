import { useIsFocused } from '@react-navigation/native'
import { useModalQueue } from '@vimble/front/windows'
import { useEffect, useState } from 'react'
import { KEY } from '../../../base/storage/KEY'
import { records } from '../../../base/storage/records'
import { useFeatureToggle } from '../../../stores/flags/useFeatureToggle'

/** Shows the slides about the new prices once, and only while the dashboard is focused. */
export function useOnBoarding() {
  const isOn = useFeatureToggle().featureFlag?.quendleActivation
  const [isDue, setDue] = useState(false)
  const isVisible = useModalQueue(useIsFocused() && isDue)
  useEffect(() => {
    if (!isOn) return
    const showOnce = async () => {
      if (await records.getItem(KEY.crossListingOnBoardingSlidePromptedV2)) return
      setDue(true)
    }
    showOnce().catch(() => undefined)
  }, [isOn])
  useEffect(() => {
    if (isVisible) records.setItem(KEY.crossListingOnBoardingSlidePromptedV2, true).catch(() => undefined)
  }, [isVisible])
  return { isVisible, close: () => setDue(false) }
}
