import { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import {
  ELIGIBLE_PROPERTY_SUB_TYPES_FOR_AI_VIDEO,
  MIN_DESCRIPTION_CHARACTERS_FOR_AI_VIDEO
} from '../../draft/media/mediaConstants'

export interface DescribedDraft {
  readonly statusCode?: string | null
  readonly primaryDescriptionText?: string | null
  readonly propertySubType?: string | null
}

export const getHasMinimumDescriptionForAiVideo = (description: string) =>
  description.length >= MIN_DESCRIPTION_CHARACTERS_FOR_AI_VIDEO

/** Whether to offer the agent a video made from the listing's photos and description. */
export function getCanNudgeForAiVideo(
  agent: { accountType?: string | null } | null | undefined,
  draft: DescribedDraft | null | undefined,
  isOffered: boolean | undefined
): boolean {
  if (!agent || !draft || !isOffered) return false
  return (
    agent.accountType !== 'CORPORATE' &&
    draft.statusCode !== ListingStatus.Active &&
    getHasMinimumDescriptionForAiVideo(draft.primaryDescriptionText ?? '') &&
    ELIGIBLE_PROPERTY_SUB_TYPES_FOR_AI_VIDEO.includes(draft.propertySubType ?? '')
  )
}
