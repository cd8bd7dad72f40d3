import { useAppStateUtils } from '@platform/useAppStateUtils'
import { useEffectEvent } from '@platform/useEffectEvent'
import { useWhenOnline } from '@platform/useWhenOnline'
import { useState } from 'react'
import type { FeatureToggleValue } from '../../stores/flags/useFeatureToggle'
import { FeatureToggle } from './FeatureToggle'

const none: FeatureToggleValue = {}

/** The flags of the start, or else those of the first file that arrives: phones keep an app open for days. */
export function useFlags(early?: FeatureToggleValue): FeatureToggleValue {
  const [flags, setFlags] = useState(early)
  const readAgain = useEffectEvent(() => {
    if (!flags) FeatureToggle().then(setFlags, () => undefined)
  })
  useWhenOnline(readAgain)
  useAppStateUtils(readAgain)
  return flags ?? none
}
