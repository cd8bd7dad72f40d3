import type { ThumbnailResponse } from '@service/background-upload/BackgroundUploadApi'
import type { Context } from 'hono'
import { agentMedia } from '../data/agentMedia'
import { findMedia } from '../listings/media'
import { ownListing } from '../listings/posting'
import { rotatedImage } from '../rotatedImage'
import { createPublicService, errorResponse, mediumNotFound, type SignedInEnv, service } from '../service'
import { storedFile, storeFile } from '../uploads/files'
import { type UploadForm, uploadMedia } from '../uploads/uploadMedia'

/** Serves uploaded files without a sign-in, for web pages and video players. */
export const openMedia = createPublicService()

openMedia.get('/files/:number/:name', async c => {
  const { number, name } = c.req.param()
  const file = storedFile(c.var.world, `${number}/${name}`)
  if (!file) return c.notFound()
  const angle = Number(c.req.query('turn'))
  if (angle) return rotatedImage(file.type, new Uint8Array(await file.arrayBuffer()), angle)
  return new Response(file, { headers: { 'content-type': file.type, 'cache-control': 'public, max-age=86400' } })
})

export const media = service()

media.post('/original', async c => {
  const form = (await c.req.parseBody()) as UploadForm
  return c.req.header('php-fake-patch') === '1' ? replaceThumbnail(c, form) : upload(c, form)
})

media.post('/v1/media', async c => upload(c, (await c.req.parseBody()) as UploadForm))

/** Deletes media in an agent's public profile. */
media.delete('/v1/media/:id', c => {
  const { world, agent } = c.var
  const id = c.req.param('id')
  if (agentMedia(world).get(id)?.agentId !== agent.id) return mediumNotFound(c)
  agentMedia(world).remove(id)
  return c.json({ id: Number(id) })
})

type Request = Context<SignedInEnv>

/** Returns the media item with this ID, if it belongs to one of the agent's listings. */
function ownMedium(c: Request, id: string) {
  const found = findMedia(c.var.world, id)
  return found && ownListing(c.var.world, c.var.agent, found.listing.id) && found.medium
}

function upload(c: Request, form: UploadForm) {
  const isKnown = (value: string | File) =>
    typeof value === 'string' || /^((image|video)\/.+|application\/pdf)$/.test(value.type)
  if (!Object.values(form).every(isKnown)) {
    return errorResponse(c, 422, 'UNSUPPORTED_FILE', 'Only pictures, videos and PDF files can be uploaded')
  }
  const response = uploadMedia(c.var.world, c.var.agent, form)
  return response
    ? c.json(response)
    : errorResponse(c, 404, 'OWNER_NOT_FOUND', 'The file’s owner is unknown, or belongs to another agent')
}

function replaceThumbnail(c: Request, { thumbnail, mediaId }: UploadForm) {
  const medium = ownMedium(c, String(mediaId))
  if (!medium) return mediumNotFound(c)
  if (thumbnail instanceof File) medium.thumbnailUrl = storeFile(c.var.world, thumbnail)
  return c.json({ thumbnailUrl: medium.thumbnailUrl } satisfies ThumbnailResponse)
}
