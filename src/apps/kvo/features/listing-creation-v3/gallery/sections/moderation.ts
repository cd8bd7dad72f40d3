import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { kvoSf2BaseUrl } from '../../../../base/addresses/serviceUrls'
import { COUNTRY, LOCALE } from '../../../../base/constants/build'
import { MediaStatus } from '../../../../base/constants/listingCodes'
import { NetworkService } from '../../../../base/network/NetworkService'
import type { TextId } from '../../../../base/texts/Texts'
import type { Medium } from '../../store/ListingData'

export const ModeratorApiMediaStatus = {
  NotProcessed: 'NOT_PROCESSED',
  Processing: 'PROCESSING',
  Passed: 'PASSED',
  Flagged: 'FLAGGED',
  Suspended: 'SUSPENDED',
  Approved: 'APPROVED'
} as const
export type ModeratorApiMediaStatus = (typeof ModeratorApiMediaStatus)[keyof typeof ModeratorApiMediaStatus]

/** Decision of a human moderator. */
export const ModerationStatus = { Approved: 'APPROVED', Rejected: 'REJECTED' } as const
export type ModerationStatus = (typeof ModerationStatus)[keyof typeof ModerationStatus]

export const ConfidenceLevelTier = { Low: 'low', Mid: 'mid', High: 'high' } as const
export type ConfidenceLevelTier = (typeof ConfidenceLevelTier)[keyof typeof ConfidenceLevelTier]

/** Problems that the moderation service can detect in a media item. */
export const MediaStatusReasonName = {
  Duplicate: 'duplicate',
  Collaged: 'collaged',
  Map: 'map',
  Floorplan: 'floorplan',
  Property: 'property',
  Face: 'face',
  Text: 'text',
  Border: 'border',
  NonKvoWaterMark: 'Non-KVO Watermark',
  Siteplan: 'siteplan',
  Nsfw: 'nsfw',
  PhoneNumber: 'phoneNumber',
  Email: 'email',
  Competitor: 'competitor',
  ObjectableText: 'objectableText',
  QrCode: 'qrCode'
} as const
export type MediaStatusReasonName = (typeof MediaStatusReasonName)[keyof typeof MediaStatusReasonName]

export interface MediaStatusReason {
  reasonDescription?: string
  confidenceLevelTier?: ConfidenceLevelTier
}

export interface MediaStatusResponse {
  result?: {
    mediaId: number
    status: ModeratorApiMediaStatus
    moderatedStatus?: ModerationStatus | null
    reasons?: MediaStatusReason[]
  }[]
}

export const fetchMediaStatus = (ids: number | readonly number[]): Promise<MediaStatusResponse> =>
  NetworkService.get<MediaStatusResponse>(
    '/media/moderation/status',
    { data: { region: COUNTRY, mediaIds: [ids].flat().join(',') } },
    null,
    kvoSf2BaseUrl(LOCALE)
  )

/** Texts for the suspension reasons shown to agents. */
export const FlaggedMediaDescriptionMap = {
  Duplicate: 'media_suspension.duplicate',
  Collaged: 'media_suspension.collaged',
  Map: 'media_suspension.map',
  PropertyAndFloorplan: 'media_suspension.property_and_floorplan',
  Floorplan: 'media_suspension.floorplan',
  Property: 'media_suspension.property',
  FaceAndText: 'media_suspension.face_and_text',
  Face: 'media_suspension.face',
  Text: 'media_suspension.text',
  Border: 'media_suspension.border',
  Nsfw: 'media_suspension.nsfw',
  Siteplan: 'media_suspension.siteplan',
  PhoneNumber: 'media_suspension.phone_number',
  Email: 'media_suspension.email',
  Competitor: 'media_suspension.competitor',
  ObjectableText: 'media_suspension.objectable_text',
  QrCode: 'media_suspension.qr_code',
  DefaultPhoto: 'media_suspension.default_photo',
  DefaultVideo: 'media_suspension.default_video'
} as const satisfies Record<string, TextId>
export type FlaggedMediaDescriptionKey = keyof typeof FlaggedMediaDescriptionMap

/** Returns the key of the most helpful explanation for a suspension. Only reasons with high confidence count. */
export function getFlaggedMediaDescriptionKey(
  reasons: readonly MediaStatusReason[] | undefined,
  section: MediaSection
): FlaggedMediaDescriptionKey {
  const confident = (reasons ?? []).filter(({ confidenceLevelTier: tier }) => tier === ConfidenceLevelTier.High)
  const found = new Set(confident.map(({ reasonDescription }) => reasonDescription))
  const has = (name: keyof typeof MediaStatusReasonName) => found.has(MediaStatusReasonName[name])
  const hasText = has('Text') || has('NonKvoWaterMark')
  const isPhoto = section === MediaSection.Photo
  const isFloorPlan = section === MediaSection.FloorPlan

  const candidates: [FlaggedMediaDescriptionKey, boolean][] = [
    ['Duplicate', has('Duplicate')],
    ['Collaged', has('Collaged')],
    ['Map', has('Map')],
    ['PropertyAndFloorplan', has('Property') && has('Floorplan')],
    ['Floorplan', has('Floorplan') && isPhoto],
    ['Property', has('Property') && isFloorPlan],
    ['FaceAndText', has('Face') && hasText],
    ['Face', has('Face')],
    ['Text', hasText],
    ['Border', has('Border')],
    ['Nsfw', has('Nsfw')],
    ['Siteplan', has('Siteplan') && isFloorPlan],
    ['PhoneNumber', has('PhoneNumber')],
    ['Email', has('Email')],
    ['Competitor', has('Competitor')],
    ['ObjectableText', has('ObjectableText')],
    ['QrCode', has('QrCode')]
  ]
  const [key] = candidates.find(([, isMet]) => isMet) ?? []
  return key ?? (isPhoto || isFloorPlan ? 'DefaultPhoto' : 'DefaultVideo')
}

/** Returns the text that explains to the agent why a media item was suspended. */
export const getSuspensionText = (reasons: readonly MediaStatusReason[] | undefined, section: MediaSection): TextId =>
  FlaggedMediaDescriptionMap[getFlaggedMediaDescriptionKey(reasons, section)]

export const isSuspended = ({ statusCode }: Pick<Medium, 'statusCode'>): boolean => statusCode === MediaStatus.Suspended

/**
 * Sent with the request to delete a media item: whether it was suspended, and if so, whether the agent had appealed.
 */
export const MediaDeletePhotoAction = {
  DeleteBeforeFlag: 'DELETE_BEFORE_FLAG',
  DeleteBeforeAppeal: 'DELETE_BEFORE_APPEAL',
  DeleteAfterAppeal: 'DELETE_AFTER_APPEAL'
} as const
export type MediaDeletePhotoAction = (typeof MediaDeletePhotoAction)[keyof typeof MediaDeletePhotoAction]

export function getDeletingMediaType(medium: Pick<Medium, 'statusCode' | 'appealSent'>): MediaDeletePhotoAction {
  if (!isSuspended(medium)) return MediaDeletePhotoAction.DeleteBeforeFlag
  return medium.appealSent ? MediaDeletePhotoAction.DeleteAfterAppeal : MediaDeletePhotoAction.DeleteBeforeAppeal
}
