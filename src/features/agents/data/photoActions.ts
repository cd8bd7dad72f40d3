import { isLooselyEqual } from '@core/network/mergeChanges'
import { sendChangeOrThrow } from '@core/network/sendChangeOrThrow'
import type { PhotoChange } from '@service/marketplace-bff/AgentProfileApi'
import type { AgentMediaForm } from '@service/media/MediaUpload'
import { MediaClasses } from '@service/media/mediaCodes'
import type { AgentProfileRepository } from './AgentProfileRepository'
import { pick } from './ProfileParts'
import { toStoredPhotos } from './storedProfile'

/**
 * Makes an uploaded photo the profile photo. After a failure, checks the profile, because the upload alone may have
 * been enough.
 */
export function updatePhoto(this: AgentProfileRepository, change: PhotoChange) {
  const { mediaId, ...frame } = change
  return sendChangeOrThrow({
    send: () =>
      this.change(
        () => this.agentProfileApi.updatePhoto(change),
        response =>
          response?.data?.profileImage && { ...frame, profileImage: toStoredPhotos(response.data.profileImage) }
      ),
    isOutcomeUnknown: () => true,
    isDone: async () => {
      const profile = await this.fetchAgentProfile()
      await this.refreshAgentProfile()
      return profile.profileImage?.[0]?.mediaId === mediaId && isLooselyEqual(pick(frame, profile), frame)
    }
  })
}

/**
 * Deletes the profile photo. An earlier photo may then reappear, if it was replaced without `updatePhoto`. That photo
 * is deleted, too. A newer photo, which the agent has uploaded elsewhere, is kept.
 */
export async function deletePhoto(this: AgentProfileRepository, mediaId: number, agentId: string): Promise<void> {
  await this.deleteAgentCoverMedia(mediaId, agentId)
  // Wait for the profile, however long it takes: only it shows whether another photo remains.
  await this.refreshAgentProfile().catch(() => undefined)
  const remainingId = (await this.dao.get(agentId)).profileImage?.[0]?.mediaId
  // Newer media have higher IDs.
  if (remainingId && remainingId < mediaId) await this.deletePhoto(remainingId, agentId)
}

/** Only uploads the photo. `updatePhoto` makes it the profile photo. */
export function postNewAgentProfilePicture(this: AgentProfileRepository, form: Omit<AgentMediaForm, 'mediaClass'>) {
  return this.uploadMedia({ ...form, mediaClass: MediaClasses.Appho })
}
