import { AgentAccountType } from '../../base/constants/accounts'
import { COUNTRY, Countries, isSG } from '../../base/constants/build'
import root from '../../stores/AppStore'
import type { Features } from '../../stores/Features'
import type { Profile } from '../../stores/Profile'

export const checkIfAgentRatingAvailable = (features: Pick<Features, 'data'>, profile: Pick<Profile, 'profileData'>) =>
  COUNTRY === Countries.Sg &&
  !!features.data['mobile-agent-rating'] &&
  profile.profileData.webUser?.accountRule?.accountType === 'NORMAL'

export const isRatingAvailable = () => checkIfAgentRatingAvailable(root.features, root.profile)

/** Whether the agent can book featured agent slots for projects and places. */
export function checkIfFeaturedAgentAvailable(
  { data }: Pick<Features, 'data'>,
  { profileData }: Pick<Profile, 'profileData'>
) {
  const isNormal = profileData.webUser?.accountRule?.accountType === AgentAccountType.Normal
  return (COUNTRY === Countries.My || (isSG && isNormal)) && !data['sunset-featured-agent']
}

export const isFeaturedAgentAvailable = () => checkIfFeaturedAgentAvailable(root.features, root.profile)
