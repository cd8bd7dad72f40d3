import { createActionAtoms } from '@core/results/createActionAtoms'
import { uploadThenPublish } from '../../data/publishing'
import { agentIdAtom } from '../../state/hostAtoms'
import { agentProfileAtom } from '../../state/profileAtoms'
import { CreateAgentPostUseCase, UpdateAgentPostUseCase } from '../postUseCases'
import { postAttemptAtom, postChangesAtom, postFormAtom } from './postFormAtoms'

/** Uploads the picked file, and then creates or updates the post. */
export const savePostAtoms = createActionAtoms((invoke, get) => {
  const { postId, media, isLocal } = get(postFormAtom)
  const changes = get(postChangesAtom)
  const posts = get(agentProfileAtom)?.posts ?? []
  const attempt = get(postAttemptAtom)
  return uploadThenPublish(invoke, [isLocal ? media : undefined, Number(get(agentIdAtom)), attempt], uploaded => {
    const sent = uploaded ? { ...changes, featuredMedia: [uploaded] } : changes
    return postId === undefined
      ? invoke(CreateAgentPostUseCase, { title: '', featuredMedia: [], ...sent }, attempt, posts)
      : invoke(UpdateAgentPostUseCase, sent, postId)
  })
})
export const [createPostFlowAction, createPostFlowResultAtom] = savePostAtoms
