import { ResultLoadingIndicator } from '@core/result-screens/ResultLoadingIndicator'
import { ProfileHeader } from '../frame/ProfileHeader'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'

/** Stands in the place of a screen until its script is there. */
export const WaitingScreen = () => (
  <>
    <ProfileHeader title={useAgentsTranslation()('profile')} />
    <ResultLoadingIndicator />
  </>
)
