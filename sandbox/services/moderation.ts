import { createHash } from 'node:crypto'
import type { Application } from '@kvo/stores/verification/Moderation'
import type { PresignedUpload } from '@kvo/stores/verification/PlatformMedia'
import { ownListing } from '../listings/posting'
import { perWorld } from '../perWorld'
import { listingNotFound, openService, refuse, service } from '../service'

/** What agents may upload, by the address that they were given for it. */
const uploads = perWorld(() => new Map<string, { checksum: string; file?: ArrayBuffer }>())

/** Takes files without a sign-in: the address itself is the key. */
export const openModeration = openService()

openModeration.put('/uploads/:key', async c => {
  const upload = uploads(c.var.world).get(c.req.param('key'))
  if (!upload) return refuse(c, 403, 'UNKNOWN_ADDRESS', 'Nothing may be uploaded here')
  const file = await c.req.arrayBuffer()
  const checksum = createHash('md5').update(Buffer.from(file)).digest('base64')
  if (checksum !== upload.checksum) return refuse(c, 400, 'BAD_DIGEST', 'The file differs from what was announced')
  upload.file = file
  return c.body(null, 200)
})

export const moderation = service()

moderation.get('/v1/applications/verification-status', c => {
  const listing = ownListing(c.var.world, c.var.agent, c.req.query('entityId'))
  return listing ? c.json(applicationOf(listing)) : listingNotFound(c)
})

moderation.post('/v1/applications', async c => {
  const { entityId } = await c.req.json()
  const listing = ownListing(c.var.world, c.var.agent, entityId)
  if (!listing) return listingNotFound(c)
  if (listing.status !== 'ACT') return refuse(c, 409, 'NOT_ELIGIBLE', 'Only active listings can be verified')
  listing.verification = { status: 'pending' }
  return c.json(applicationOf(listing))
})

moderation.post('/v1/documents/presigned-url', async c => {
  const { entityId, contentType, checksum } = await c.req.json()
  if (!ownListing(c.var.world, c.var.agent, entityId)) return listingNotFound(c)
  if (!checksum || !contentType) return refuse(c, 400, 'MISSING_FIELD', 'The checksum and the type are required')
  const key = String(uploads(c.var.world).size + 1)
  uploads(c.var.world).set(key, { checksum })
  return c.json({
    uploadUrl: `${c.var.world.address}/moderation/uploads/${key}`,
    documentId: `document-${key}`
  } satisfies PresignedUpload)
})

type OwnListing = NonNullable<ReturnType<typeof ownListing>>

const applicationOf = ({ id, status, verification }: OwnListing): Application => ({
  id,
  status: verification?.status ?? (status === 'ACT' ? 'eligible' : 'ineligible'),
  expiryDate: verification?.expires
})
