import { createPerWorld } from '../createPerWorld'
import { Table } from './Table'

/** A photo, video or document in an agent's profile. */
export interface AgentMedia {
  id: number
  agentId: number
  /**
   * "APPHO" is the agent's photo, "ABGPH" and "ABVID" are the photos and videos on the profile's cover. Other classes
   * belong to posts and events.
   */
  mediaClass: string
  /** Linked videos have neither a `mediaType` nor a `mimeType`: both are empty. */
  mediaType: string
  mimeType: string
  caption: string
  /** URL of the file, or of a linked video's player. */
  url: string
  /** URL of the cropped image. */
  modifiedUrl?: string
  thumbnailUrl?: string
  /** Position among the photos and videos on the profile's cover. */
  sortOrder?: number
}

/** The media in agents' profiles, which the media service adds and deletes. */
export const agentMedia = createPerWorld(world => {
  const table = new Table<AgentMedia>()
  const add = (
    agentId: number,
    mediaClass: string,
    caption: string,
    url: string,
    more: Partial<Omit<AgentMedia, 'id'>> = {}
  ) =>
    table.add({
      id: 7_000_001 + table.size,
      agentId,
      mediaClass,
      mediaType: 'IMAGE',
      mimeType: 'image/svg+xml',
      caption,
      url,
      ...more
    })
  for (const { id, username, fullName, photo } of world.agents) {
    if (username.startsWith('new.')) continue
    add(id, 'APPHO', fullName, photo)
    const skyline = world.picture('building', `cover-${id}`)
    if (username.startsWith('few.')) {
      const video = { mediaType: 'MOVIE', mimeType: 'video/mp4', thumbnailUrl: skyline }
      add(id, 'ABVID', 'Tour', `${world.address}/pictures/film/tour.mp4`, video)
    } else if (username.startsWith('hundreds.')) {
      add(id, 'ABVID', 'Tour', 'https://www.youtube.com/embed/aqz-KE-bpKQ', { mediaType: '', mimeType: '' })
    } else {
      add(id, 'ABGPH', 'Skyline', skyline, { sortOrder: 0 })
      add(id, 'ABGPH', 'Living room', world.picture('room', `cover-${id}`), { sortOrder: 1 })
    }
  }
  return table
})
