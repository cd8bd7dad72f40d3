import type { ProfilePost } from '@core/agent-profile/ProfilePost'
import { createActionAtoms } from '@core/results/createActionAtoms'
import { MediaTypes } from '@service/media/mediaCodes'
import { type Atom, atom } from 'jotai'
import { applyMaskingToString } from '../parts/masking/applyMaskingToString'
import { getMimeType, MimeType } from '../parts/mediaKinds'
import { agentProfileAtom } from '../state/profileAtoms'
import { DeleteAgentPostUseCase } from './postUseCases'

type Id = number | string

export const postsAtom = atom(get =>
  (get(agentProfileAtom)?.posts ?? []).map(({ id, title, description, link, featuredMedia }) => {
    const [media] = featuredMedia ?? []
    return {
      id: String(id),
      title: applyMaskingToString(title ?? ''),
      description: applyMaskingToString(description ?? ''),
      link,
      image: media?.mediaUrl,
      ...(getMimeType(media?.mimeType) === MimeType.Embed && { embedUrl: media?.mediaUrl })
    }
  })
)

/** Whether the agent's subscription package lacks posts. */
export const isPostsLockedAtom = atom(get => !get(agentProfileAtom)?.posts)

/** Returns the post as the agent wrote it, without masking. */
export const findPost = (posts: readonly ProfilePost[] | null | undefined, id: Id | undefined) =>
  posts?.find(post => String(post.id) === String(id))

const mediaTypeOf = ({ featuredMedia }: Partial<ProfilePost>) =>
  featuredMedia?.length === 0 || getMimeType(featuredMedia?.[0]?.mimeType) === MimeType.Image
    ? MediaTypes.Image
    : MediaTypes.Pdf

interface PostDetails {
  title: string
  description?: string
  mediaUrl?: string
  mediaType: typeof MediaTypes.Image | typeof MediaTypes.Pdf
  externalLink?: string
}

const noPostAtom: Atom<PostDetails> = atom({ title: '', mediaType: MediaTypes.Image })
const detailsAtoms = new Map<Id, Atom<PostDetails>>()

/**
 * Returns the atom for a post as buyers see it, with contact details masked. Always returns the same atom for the same
 * ID.
 */
export function postDetailsAtom(id: Id | undefined): Atom<PostDetails> {
  if (!id) return noPostAtom
  const existingAtom = detailsAtoms.get(id)
  if (existingAtom) return existingAtom
  const detailsAtom = atom((get): PostDetails => {
    const post = findPost(get(agentProfileAtom)?.posts, id)
    return {
      title: applyMaskingToString(post?.title ?? ''),
      description: applyMaskingToString(post?.description ?? ''),
      mediaUrl: post?.featuredMedia?.[0]?.mediaUrl,
      mediaType: mediaTypeOf(post ?? {}),
      externalLink: post?.link
    }
  })
  detailsAtoms.set(id, detailsAtom)
  return detailsAtom
}

export const deletePostAtoms = createActionAtoms((invoke, _get, postId: Id) => invoke(DeleteAgentPostUseCase, postId))
export const [triggerDeletePostAtom, deletePostResultAtom, clearDeletePostResultAtom] = deletePostAtoms
