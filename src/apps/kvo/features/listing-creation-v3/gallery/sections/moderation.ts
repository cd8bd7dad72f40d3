import type { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import type { TextId } from '../../../../base/texts/Texts'

export interface MediaStatusReason {
  reasonDescription?: string
  confidenceLevelTier?: 'low' | 'mid' | 'high'
}

export interface MediaStatusAnswer {
  result?: { mediaId: number; status: string; moderatedStatus?: string; reasons?: MediaStatusReason[] }[]
}

export const fetchMediaStatus = async (_ids: number | readonly number[]): Promise<MediaStatusAnswer> => ({})

/** The text that tells the agent why a medium was suspended. */
export const getSuspensionText = (_reasons: readonly MediaStatusReason[] | undefined, _section: MediaSection): TextId =>
  'common.something_went_wrong'
