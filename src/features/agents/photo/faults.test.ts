import { type ProfileDesk, profileScenario } from '@sandbox/testing/openProfileApp'
import { testWithFaults } from '@sandbox/testing/testWithFaults'
import { fileToUpload } from '../parts/pickedFiles'
import { deletePhotoAtoms, postNewAgentProfilePictureAtoms, updatePhotoAtoms } from './photoAtoms'

/** Media IDs of uploaded photos, which aren't sent again. */
const uploaded = new WeakMap<ProfileDesk, number>()

testWithFaults(
  'new photo',
  profileScenario(
    async desk => {
      const { agentId, send } = desk
      if (!uploaded.has(desk)) {
        const answer = await send(postNewAgentProfilePictureAtoms, {
          ownerId: agentId,
          userId: Number(agentId),
          mediaType: 'IMAGE',
          caption: '',
          statusCode: 'ACT',
          mediaFile: fileToUpload('file:///me.jpg')
        })
        uploaded.set(desk, answer!.media)
      }
      await send(updatePhotoAtoms, { mediaId: uploaded.get(desk)!, frameColor: 'teal', frameText: null })
    },
    ['PUT /marketplace-bff/bff/agent-profile/update-photo #1: done, but not answered'],
    {
      // The upload alone may already show the photo, so compare only the frame.
      undone: ({ stored }) => stored().agent.frameColor
    }
  )
)

testWithFaults(
  'delete',
  profileScenario(
    ({ send, found, agentId }) => send(deletePhotoAtoms, { id: found.profileImage![0]!.mediaId!, agentId }),
    ['DELETE /media/v1/media/N #1: done, but not answered']
  )
)
