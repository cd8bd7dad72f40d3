import {
  MIN_DESCRIPTION_CHARACTERS_FOR_AI_VIDEO,
  MIN_IMAGES_FOR_AI_VIDEO_GENERATION
} from '@feature/listing-creation/draft/media/mediaConstants'
import { getCanNudgeForAiVideo as canNudge } from '@feature/listing-creation/gallery/upload-cards/getCanNudgeForAiVideo'
import { MediaStatus } from '../../../../base/constants/listingCodes'
import { selectAccountType } from '../../rules/accounts'
import type { Lcv3Store } from '../../store/Lcv3Store'
import type { Medium } from '../../store/ListingData'

export const getValidImages = (photos: readonly Medium[]): Medium[] =>
  photos.filter(({ statusCode }) => statusCode !== MediaStatus.Suspended)

export const getHasMinimumImagesForAiVideo = (photos: readonly Medium[]): boolean =>
  getValidImages(photos).length >= MIN_IMAGES_FOR_AI_VIDEO_GENERATION

/** Returns the data that decides whether to offer the agent an AI video. */
export const describeForAiVideo = (store: Lcv3Store) => {
  const { statusCode, localizedDescription, property } = store.listing.data
  return {
    agent: { accountType: selectAccountType(store) },
    draft: { statusCode, primaryDescriptionText: localizedDescription, propertySubType: property.typeCode }
  }
}

/** Whether the listing would qualify for an AI video if its description were long enough. */
export function canHaveAiVideo(store: Lcv3Store): boolean {
  const { agent, draft } = describeForAiVideo(store)
  const primaryDescriptionText = ' '.repeat(MIN_DESCRIPTION_CHARACTERS_FOR_AI_VIDEO)
  return canNudge(agent, { ...draft, primaryDescriptionText }, true)
}

export function getCanNudgeForAiVideo(store: Lcv3Store): boolean {
  const { agent, draft } = describeForAiVideo(store)
  return canNudge(agent, draft, true)
}
