import { perWorld } from '../perWorld'
import { Table } from './Table'

/** A picture, video or document of an agent's own page. */
export interface AgentMedia {
  id: number
  agentId: number
  /** "APPHO" is the agent's photo, "ABGPH" and "ABVID" stand behind the name; others belong to posts and events. */
  mediaClass: string
  mediaType: string
  mimeType: string
  caption: string
  url: string
  /** The cropped picture. */
  modifiedUrl?: string
  thumbnailUrl?: string
}

/** The profile shows what stands here, the media service adds and removes. */
export const agentMedia = perWorld(world => {
  const table = new Table<AgentMedia>()
  const add = (agentId: number, mediaClass: string, caption: string, url: string) =>
    table.add({
      id: 7_000_001 + table.size,
      agentId,
      mediaClass,
      mediaType: 'IMAGE',
      mimeType: 'image/svg+xml',
      caption,
      url
    })
  for (const { id, username, fullName, photo } of world.agents) {
    if (username.startsWith('new.')) continue
    add(id, 'APPHO', fullName, photo)
    add(id, 'ABGPH', 'Skyline', world.picture('building', `cover-${id}`))
    add(id, 'ABGPH', 'Living room', world.picture('room', `cover-${id}`))
  }
  return table
})
