import { DISPLAY_ANIMATION_ON_GEN_AI_VIDEO_BTN } from '../../../base/constants/common'
import { Storage } from './Storage'

export type Marker = string | number | boolean

/** Whether the agent has found the films already. The button catches the eye until then. */
export async function isAIGenVideoFeatureExplored(marker: Marker): Promise<boolean> {
  const stored = await Storage.getItem(DISPLAY_ANIMATION_ON_GEN_AI_VIDEO_BTN)
  return Boolean(stored) && stored === marker
}

export const setAIGenVideoFeatureExplored = (marker: Marker): Promise<void> =>
  Storage.setItem(DISPLAY_ANIMATION_ON_GEN_AI_VIDEO_BTN, marker)
