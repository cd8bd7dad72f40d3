import { useAppStateUtils } from '@platform/app/useAppStateUtils'
import { useWhenOnline } from '@platform/network/useWhenOnline'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useState } from 'react'
import type { FeatureToggleValue } from '../../stores/flags/useFeatureToggle'
import { FeatureToggle } from './FeatureToggle'

const none: FeatureToggleValue = {}

/**
 * Returns the feature flags loaded at startup. If they are missing, tries again when the agent returns to the app or
 * the phone is back online.
 */
export function useFlags(initialFlags?: FeatureToggleValue): FeatureToggleValue {
  const [flags, setFlags] = useState(initialFlags)
  const retryIfMissing = useEffectEvent(() => {
    if (!flags) FeatureToggle().then(setFlags, () => undefined)
  })
  useWhenOnline(retryIfMissing)
  useAppStateUtils(retryIfMissing)
  return flags ?? none
}
