import type { ProfileMedia } from '@core/agent-profile/AgentProfile'
import type { PostDraft } from '@core/agent-profile/ProfilePost'
import type { LinkPreview } from '@platform/linkPreview'
import { atom } from 'jotai'
import { PublishAttempt } from '../../data/publishing'
import type { AgentsRoutes } from '../../navigation/AgentsRoutes'
import type { Screen } from '../../navigation/Screen'
import { isValidHttpUrl } from '../../parts/links/isValidHttpUrl'
import { pickedFile } from '../../parts/pickedFiles'
import { agentProfileAtom } from '../../state/profileAtoms'
import { PostTypes } from '../PostTypes'
import { findPost } from '../postsAtoms'
import { moderationAtom, resetModerationAtom, uploadMediaModerationAction } from './moderationAtoms'

export const TITLE_MAX_LENGTH = 50
export const DESCRIPTION_MAX_LENGTH = 300

const textNames = ['title', 'description', 'link'] as const

interface PostContent extends Record<(typeof textNames)[number], string> {
  /** The picture or document. */
  media?: ProfileMedia
}

interface PostForm extends PostContent {
  postType: PostTypes
  /** Of the post that is changed. */
  postId?: number | string
  /** What it was when it was opened. */
  opened: PostContent
  /** What was sent since without an answer: it goes again, as it reads by now. */
  unanswered: Partial<PostDraft>
  /** It lies on the phone: it is checked, and uploaded before the post is published. */
  isLocal: boolean
}

const none: PostContent = { title: '', description: '', link: '' }
const empty: PostForm = { ...none, opened: none, unanswered: {}, postType: PostTypes.Photo, isLocal: false }

export const postFormAtom = atom(empty)

/** Of the post that is written now. */
export const postAttemptAtom = atom(new PublishAttempt())

const field = (name: (typeof textNames)[number]) =>
  atom(
    get => get(postFormAtom)[name],
    (get, set, value: string) => set(postFormAtom, { ...get(postFormAtom), [name]: value })
  )
export const postTitleAtom = field('title')
export const postDescriptionAtom = field('description')
export const postLinkAtom = field('link')

/** Begins anew: with nothing, with what was picked, or with the post that is to be changed. */
export const resetPostFormAtom = atom(null, (get, set, opened: AgentsRoutes[typeof Screen.CreatePost]) => {
  const { postType, postId, data } = opened
  const post = findPost(get(agentProfileAtom)?.posts, postId)
  set(resetModerationAtom)
  set(postAttemptAtom, new PublishAttempt())
  const content = {
    title: post?.title ?? '',
    description: post?.description ?? '',
    link: post?.link ?? '',
    media: post?.featuredMedia?.[0]
  }
  set(postFormAtom, { ...empty, ...content, opened: content, postType, postId })
  if (data) set(setPostFileAtom, data.uri)
})

/** Takes a file from the phone, which is checked at once. */
export const setPostFileAtom = atom(null, (get, set, uri: string) => {
  const form = get(postFormAtom)
  const usualType = form.postType === PostTypes.Document ? 'application/pdf' : 'image/jpeg'
  set(postFormAtom, {
    ...form,
    media: { mediaUrl: uri, mimeType: pickedFile(uri).type || usualType },
    isLocal: true
  })
  set(checkPostFileAtom)
})

export const checkPostFileAtom = atom(null, (get, set) => {
  const { media, isLocal } = get(postFormAtom)
  if (media && isLocal) set(uploadMediaModerationAction, media)
})

/**
 * Takes over what the linked page says, but for what the agent has changed since they asked. A text that it lacks stays as
 * it is; the picture of another page goes.
 */
export const setPreviewDataAtom = atom(
  null,
  (get, set, { title, description, images }: LinkPreview, asked: PostForm = get(postFormAtom)) => {
    const form = get(postFormAtom)
    // Without the type of a picture the post would open as a document.
    const picture = images[0] ? { mediaUrl: images[0], mimeType: 'image/jpeg' } : undefined
    const isOfPage = form.media && !form.isLocal && form.media.mediaUrl !== form.opened.media?.mediaUrl
    set(postFormAtom, {
      ...form,
      title: (form.title === asked.title && title) || form.title,
      description: (form.description === asked.description && description) || form.description,
      ...(form.media === asked.media && (picture || isOfPage) && { media: picture, isLocal: false })
    })
  }
)

/** What the agent has changed since the post was opened, or all that a new one has. */
export const postChangesAtom = atom((get): Partial<PostDraft> => {
  const { opened, unanswered, media, ...form } = get(postFormAtom)
  const changes: Partial<PostDraft> = {}
  for (const name of textNames) {
    const text = form[name].trim()
    if (name in unanswered || text !== opened[name].trim()) changes[name] = text
  }
  if ('featuredMedia' in unanswered || media?.mediaUrl !== opened.media?.mediaUrl) {
    changes.featuredMedia = media ? [media] : []
  }
  return changes
})

/** After a save without an answer. */
export const doubtPostChangesAtom = atom(null, (get, set) => {
  const form = get(postFormAtom)
  if (form.postId !== undefined) set(postFormAtom, { ...form, unanswered: get(postChangesAtom) })
})

export const hasPostChangesAtom = atom(get => Object.keys(get(postChangesAtom)).length > 0)

export const isPostLinkValidAtom = atom(get => {
  const link = get(postLinkAtom).trim()
  return link !== '' && isValidHttpUrl(link)
})

export const isPostIncompleteAtom = atom(get => {
  const { title, postType } = get(postFormAtom)
  return !title.trim() || (postType === PostTypes.Link && !get(isPostLinkValidAtom))
})

export const isPostReadyAtom = atom(get => {
  const { isLocal } = get(postFormAtom)
  if (get(isPostIncompleteAtom)) return false
  return get(hasPostChangesAtom) && (!isLocal || get(moderationAtom).isPassed)
})
