import { perWorld } from '../perWorld'
import { Table } from './Table'

/** A picture, video or document of an agent's own page. */
export interface AgentMedia {
  id: number
  agentId: number
  /** "APPHO" is the agent's photo, "ABGPH" and "ABVID" stand behind the name; others belong to posts and events. */
  mediaClass: string
  /** A linked film has neither of the two. */
  mediaType: string
  mimeType: string
  caption: string
  /** Of a linked film: of its player. */
  url: string
  /** The cropped picture. */
  modifiedUrl?: string
  thumbnailUrl?: string
  /** Its place on the cover. */
  sortOrder?: number
}

/** The profile shows what stands here, the media service adds and removes. */
export const agentMedia = perWorld(world => {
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
      const film = { mediaType: 'MOVIE', mimeType: 'video/mp4', thumbnailUrl: skyline }
      add(id, 'ABVID', 'Tour', `${world.address}/pictures/film/tour.mp4`, film)
    } else if (username.startsWith('hundreds.')) {
      add(id, 'ABVID', 'Tour', 'https://www.youtube.com/embed/aqz-KE-bpKQ', { mediaType: '', mimeType: '' })
    } else {
      add(id, 'ABGPH', 'Skyline', skyline, { sortOrder: 0 })
      add(id, 'ABGPH', 'Living room', world.picture('room', `cover-${id}`), { sortOrder: 1 })
    }
  }
  return table
})
