import { useAtomValue, useSetAtom } from 'jotai'
import { useEffect } from 'react'
import { currentUserAtom } from '../../flow/accountAtoms'
import { getUapAnalyticsPayload, uapAnalyticsAction } from '../../flow/uapAnalytics'
import { useFlowTracker } from '../../flow/useFlowTracker'
import { StepScreen } from '../../steps/frame/StepScreen'
import { validatePlatformPostingResultAtom } from './productAtoms'
import { platformPostingEventTrackingAtom, setDefaultSelectedPlatformsOnLoadAtom } from './selectionAtoms'
import { useFreshOfferings } from './useFreshOfferings'
import { HelpLink } from './views/HelpLink'
import { Marketplaces } from './views/Marketplaces'
import { Review } from './views/Review'

const views = { Marketplaces, Review, HelpLink }

/** The step in which agents with accounts on both marketplaces choose where to post. */
export function PlatformPosting() {
  const setDefaults = useSetAtom(setDefaultSelectedPlatformsOnLoadAtom)
  useFreshOfferings()
  useEffect(() => setDefaults(), [setDefaults])
  const track = useFlowTracker()
  const user = useAtomValue(currentUserAtom)
  const isWaiting = useAtomValue(validatePlatformPostingResultAtom)?.status === 'loading'
  return (
    <StepScreen
      screen="PlatformPosting"
      trackingAtom={platformPostingEventTrackingAtom}
      views={views}
      onNext={() => track(uapAnalyticsAction.selectPlatformPostingNext, getUapAnalyticsPayload(user))}
      isWaiting={isWaiting}
    />
  )
}
