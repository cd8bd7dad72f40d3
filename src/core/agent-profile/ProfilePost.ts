import type { ProfileMedia } from './AgentProfile'

export interface PostDraft {
  title: string
  description?: string
  link?: string
  /** The first item is the post's picture or document. */
  featuredMedia: ProfileMedia[]
}

export interface ProfilePost extends PostDraft {
  id: number
}
