import { getEmbedAddress } from '@core/embedded-video/getEmbedAddress'
import type { AgentMediaResponse, ListingMediaResponse } from '@service/media/MediaUpload'
import { agentMedia } from '../data/agentMedia'
import type { Agent, Listing, Media } from '../data/types'
import type { World } from '../data/World'
import { addMedia, nextMediaId } from '../listings/media'
import { ownListing } from '../listings/posting'
import { storeFile } from './files'

export type UploadForm = Record<string, string | File>

/** Media kind by media class. Other classes belong to agents' profiles. */
export const kindsOfMedia: Record<string, Media['kind']> = {
  UPHO: 'photo',
  UFLOO: 'floorPlan',
  UMOV: 'video',
  UTOUR: 'virtualTour'
}

const isVideo = (file: File) => file.type.startsWith('video/')

/**
 * Uploads a media item for a listing or the agent's profile. Returns undefined if the listing or profile isn't the
 * agent's own.
 */
export function uploadMedia(world: World, agent: Agent, form: UploadForm) {
  const kind = kindsOfMedia[String(form.mediaClass)]
  if (!kind) return form.ownerId === String(agent.id) ? uploadAgentMedia(world, agent, form) : undefined
  const listing = ownListing(world, agent, String(form.ownerId))
  return listing && uploadListingMedia(world, listing, kind, form)
}

/**
 * Returns the ID of the text that explains why a media item is suspended. In the sandbox, the file name decides that.
 */
function suspensionOf(name: string): string | undefined {
  const reason = /phone|watermark/i.exec(name)?.[0].toLowerCase()
  return reason && `media_suspension_${reason}`
}

function uploadListingMedia(
  world: World,
  listing: Listing,
  kind: Media['kind'],
  form: UploadForm
): ListingMediaResponse {
  const { mediaFile: file, thumbnailFile, videoEmbedHtml: embedHtml, caption = '' } = form
  const original = file instanceof File ? storeFile(world, file) : undefined
  const still = () => world.picture('room', `${listing.id}-${listing.media.length}`)
  const thumbnail = thumbnailFile instanceof File ? storeFile(world, thumbnailFile) : still()
  const isVideoFile = file instanceof File && isVideo(file)
  const reason = kind === 'photo' && file instanceof File && suspensionOf(file.name)

  const medium = addMedia(world, listing, {
    kind,
    caption: String(caption),
    status: reason ? 'SUSP' : 'ACT',
    ...(reason && { suspension: { reason } }),
    url: original ?? '',
    thumbnailUrl: original && !isVideoFile ? original : thumbnail,
    ...(typeof embedHtml === 'string' && { embedHtml })
  })
  sortIn(listing, medium, Number(form.sortOrder))
  return {
    media: medium.id,
    statusCode: medium.status,
    cdn: isVideoFile ? { original, thumbnail } : { original: original ?? thumbnail },
    ...(isVideoFile && original && { s3Files: { media: { converted: [original] } } })
  }
}

/** Inserts a media item at the position that its upload has requested, because uploads can arrive in any order. */
function sortIn(listing: Listing, medium: Media, position: number) {
  medium.position = position
  const others = listing.media.filter(each => each !== medium)
  const next = others.findIndex(each => each.kind === medium.kind && (each.position ?? 0) > position)
  if (next >= 0) listing.media = [...others.slice(0, next), medium, ...others.slice(next)]
}

function uploadAgentMedia(world: World, { id: agentId }: Agent, form: UploadForm): AgentMediaResponse | undefined {
  const { mediaFile: file, modifiedFile, mediaClass = 'ABGPH', mediaType = 'IMAGE', caption = '', sortOrder } = form
  const id = nextMediaId(world)
  const position = sortOrder === undefined ? undefined : Number(sortOrder)
  if (!(file instanceof File)) {
    const player = getEmbedAddress(String(form.videoEmbedHtml ?? ''))
    if (!player || mediaClass !== 'ABVID') return undefined
    const linked = { mediaClass, mediaType: '', mimeType: '', caption: String(caption), url: player }
    agentMedia(world).add({ id, agentId, ...linked, sortOrder: position })
    return { media: id, cdn: { original: player } }
  }
  const original = storeFile(world, file)
  const modified = modifiedFile instanceof File ? storeFile(world, modifiedFile) : undefined
  const thumbnail = isVideo(file) ? world.picture('building', id) : undefined
  agentMedia(world).add({
    id,
    agentId,
    mediaClass: String(mediaClass),
    mediaType: String(mediaType),
    mimeType: file.type,
    caption: String(caption),
    url: original,
    modifiedUrl: modified,
    thumbnailUrl: thumbnail,
    sortOrder: position
  })
  return {
    media: id,
    mimeType: file.type,
    cdn: { original, modified, thumbnail, converted: isVideo(file) ? original : undefined }
  }
}
