import { useEffect, useState } from 'react'
import { KEY } from '../../../base/storage/KEY'
import { records } from '../../../base/storage/records'
import { useFeatureToggle } from '../../../stores/flags/useFeatureToggle'

/** Whether the new prices are to be introduced, which happens once. */
export function useOnBoarding() {
  const isOn = useFeatureToggle().featureFlag?.quendleActivation
  const [isVisible, setVisible] = useState(false)
  useEffect(() => {
    if (!isOn) return
    const begin = async () => {
      if (await records.getItem(KEY.crossListingOnBoardingSlidePromptedV2)) return
      await records.setItem(KEY.crossListingOnBoardingSlidePromptedV2, true)
      setVisible(true)
    }
    begin().catch(() => undefined)
  }, [isOn])
  return { isVisible, close: () => setVisible(false) }
}
