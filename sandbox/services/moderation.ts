import { createHash, randomUUID } from 'node:crypto'
import type { Application } from '@kvo/stores/verification/Moderation'
import type { PresignedUpload } from '@kvo/stores/verification/PlatformMedia'
import { createPerWorld } from '../createPerWorld'
import { ownListing } from '../listings/posting'
import { createPublicService, errorResponse, listingNotFound, service } from '../service'

/** Uploads that agents have started, by the key in the upload URL. */
const uploads = createPerWorld(() => new Map<string, { listingId: number; checksum: string; isUploaded?: true }>())

/** Accepts uploads without a sign-in, because the key in the URL identifies them. */
export const openModeration = createPublicService()

openModeration.put('/uploads/:key', async c => {
  const upload = uploads(c.var.world).get(c.req.param('key'))
  if (!upload) return errorResponse(c, 403, 'UNKNOWN_ADDRESS', 'Nothing may be uploaded here')
  const file = Buffer.from(await c.req.arrayBuffer())
  const checksum = createHash('md5').update(file).digest('base64')
  if (checksum !== upload.checksum)
    return errorResponse(c, 400, 'BAD_DIGEST', 'The file differs from what was announced')
  upload.isUploaded = true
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
  if (listing.status !== 'ACT') return errorResponse(c, 409, 'NOT_ELIGIBLE', 'Only active listings can be verified')
  const { status, expires } = listing.verification ?? {}
  if (status === 'pending' || status === 'renew')
    return errorResponse(c, 409, 'ALREADY_APPLIED', 'This listing is in review')
  const documents = [...uploads(c.var.world)].filter(
    ([, upload]) => upload.listingId === listing.id && upload.isUploaded
  )
  if (documents.length === 0) return errorResponse(c, 422, 'DOCUMENT_MISSING', 'An application needs a document')
  for (const [key] of documents) uploads(c.var.world).delete(key)
  const isStillVerified = Date.parse(expires ?? '') > c.var.clock.now()
  listing.verification = isStillVerified ? { status: 'renew', expires } : { status: 'pending' }
  return c.json(applicationOf(listing))
})

moderation.post('/v1/documents/presigned-url', async c => {
  const { entityId, contentType, checksum } = await c.req.json()
  const listing = ownListing(c.var.world, c.var.agent, entityId)
  if (!listing) return listingNotFound(c)
  if (!checksum || !contentType) return errorResponse(c, 400, 'MISSING_FIELD', 'The checksum and the type are required')
  const key = randomUUID()
  uploads(c.var.world).set(key, { listingId: listing.id, checksum })
  return c.json({
    uploadUrl: `${c.var.world.address}/moderation/uploads/${key}`,
    documentId: `document-${key}`
  } satisfies PresignedUpload)
})

type OwnListing = NonNullable<ReturnType<typeof ownListing>>

const rejections: Partial<Record<string, Pick<Application, 'missingCriteria' | 'moderatorComments'>>> = {
  rejected: {
    missingCriteria: ['The owner’s signature on the letter of authorisation', 'The unit number on the title deed'],
    moderatorComments: ['The second page of the letter can’t be read. Please take its photo again in good light.']
  },
  extension_rejected: {
    missingCriteria: ['A letter of authorisation that is still valid'],
    moderatorComments: []
  },
  removed: { missingCriteria: [], moderatorComments: ['The owner told us that the home is no longer for sale.'] }
}

const applicationOf = ({ id, status, verification }: OwnListing): Application => ({
  id,
  status: verification?.status ?? (status === 'ACT' ? 'eligible' : 'ineligible'),
  expiryDate: verification?.expires,
  ...rejections[verification?.status ?? '']
})
