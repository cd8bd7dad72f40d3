import { COUNTRY, Countries } from '../../base/constants/build'
import root from '../../stores/AppStore'
import type { Features } from '../../stores/Features'
import type { Profile } from '../../stores/Profile'

export const checkIfAgentRatingAvailable = (features: Pick<Features, 'data'>, profile: Pick<Profile, 'profileData'>) =>
  COUNTRY === Countries.Sg &&
  !!features.data['mobile-agent-rating'] &&
  profile.profileData.webUser?.accountRule?.accountType === 'NORMAL'

export const isRatingAvailable = () => checkIfAgentRatingAvailable(root.features, root.profile)

export const isFeaturedAgentAvailable = () => COUNTRY !== Countries.Th
