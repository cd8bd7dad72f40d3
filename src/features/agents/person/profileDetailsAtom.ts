import { atom } from 'jotai'
import { agentProfileAtom } from '../state/profileAtoms'
import { FrameType } from './FrameType'

export const profileDetailsAtom = atom(get => {
  const profile = get(agentProfileAtom)
  const profileImage = profile?.profileImage?.[0]
  return {
    firstName: profile?.firstName,
    lastName: profile?.lastName,
    jobTitle: profile?.jobTitleWasUndefined ? undefined : profile?.jobTitle,
    agencyName: profile?.agencyName,
    profileImageUrl: profileImage?.mediaUrl,
    profileImage,
    isVerified: profile?.isVerified,
    agencyLogoUrl: profile?.agencyLogoUrl,
    awardTitle: profile?.agentAwards?.[0]?.title,
    agentLicenceId: profile?.agentLicenceId,
    agencyLicenceId: profile?.agencyLicenceId,
    shouldShowProfilePhotoEdit: profile?.shouldShowProfilePhotoEdit
  }
})

/** Frame of the agent's photo. If the profile has both a frame text and a frame colour, the text decides. */
export const agentFrameTypeAtom = atom((get): FrameType => {
  const { frameText, frameColor } = get(agentProfileAtom) ?? {}
  if (frameText) return FrameType.CallNow
  return frameColor ? FrameType.Teal : FrameType.Default
})
