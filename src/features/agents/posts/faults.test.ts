import { onUnknownOutcome, openProfileApp, type ProfileDesk, profileScenario } from '@sandbox/testing/openProfileApp'
import { waitSeconds } from '@sandbox/testing/sequences'
import { testWithFaults } from '@sandbox/testing/testWithFaults'
import { rememberPickedFile } from '../parts/pickedFiles'
import { moderationAtom } from './form/moderationAtoms'
import {
  checkPostFileAtom,
  isPostReadyAtom,
  markPostUnconfirmedAtom,
  postDescriptionAtom,
  postTitleAtom,
  resetPostFormAtom
} from './form/postFormAtoms'
import { savePostAtoms } from './form/savePostAtoms'
import { PostTypes } from './PostTypes'
import { deletePostAtoms } from './postsAtoms'

const file = { uri: 'file:///garden.jpg', name: 'garden.jpg', type: 'image/jpeg' }

async function save({ store, send }: ProfileDesk) {
  while (!store.get(isPostReadyAtom)) {
    if (store.get(moderationAtom).hasFailed) store.set(checkPostFileAtom)
    await waitSeconds(0.1)
  }
  await send(savePostAtoms).catch(onUnknownOutcome(() => store.set(markPostUnconfirmedAtom)))
}

testWithFaults(
  'publish',
  profileScenario(
    save,
    [
      'POST /datascience-ruvane/agent-background/file #1: answered with null',
      'POST /marketplace-bff/bff/agent/agent-profile/posts #1: late by 40 s'
    ],
    {
      async begin(sandbox) {
        const desk = await openProfileApp(sandbox)
        rememberPickedFile(file.uri, file)
        desk.store.set(resetPostFormAtom, { postType: PostTypes.Photo, data: file })
        desk.store.set(postTitleAtom, 'Our garden')
        desk.store.set(postDescriptionAtom, 'Green')
        return desk
      }
    }
  )
)

testWithFaults(
  'change',
  profileScenario(save, ['PATCH /marketplace-bff/bff/agent/agent-profile/posts/2 #1: late by 40 s'], {
    async begin(sandbox) {
      const desk = await openProfileApp(sandbox)
      desk.store.set(resetPostFormAtom, { postType: PostTypes.Link, postId: 2 })
      desk.store.set(postTitleAtom, 'Rates rise')
      return desk
    }
  })
)

testWithFaults(
  'delete',
  profileScenario(
    ({ send, found }) => send(deletePostAtoms, found.posts![0]!.id),
    ['DELETE /marketplace-bff/bff/agent/agent-profile/posts/1/delete #1: done, but not answered']
  )
)
