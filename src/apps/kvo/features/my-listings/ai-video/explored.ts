import { DISPLAY_ANIMATION_ON_GEN_AI_VIDEO_BTN } from '../../../base/constants/common'
import { Storage } from './Storage'

export type Marker = string | number | boolean

/** Resolves to whether the agent has already opened an AI video. Until then, the button is highlighted. */
export async function isAIGenVideoFeatureExplored(marker: Marker): Promise<boolean> {
  const stored = await Storage.getItem(DISPLAY_ANIMATION_ON_GEN_AI_VIDEO_BTN)
  return Boolean(stored) && stored === marker
}

export const setAIGenVideoFeatureExplored = (marker: Marker): Promise<void> =>
  Storage.setItem(DISPLAY_ANIMATION_ON_GEN_AI_VIDEO_BTN, marker)
