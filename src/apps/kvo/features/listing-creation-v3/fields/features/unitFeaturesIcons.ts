import type { Glyph } from '@vimble/icon/Glyph'
import { BedOutline } from '@vimble/icons/BedOutline'
import { BuildingOutline } from '@vimble/icons/BuildingOutline'
import { CheckLargeCheckmarkFill } from '@vimble/icons/CheckLargeCheckmarkFill'
import { GarageOutline } from '@vimble/icons/GarageOutline'
import { LockPrivateFill } from '@vimble/icons/LockPrivateFill'
import { PeopleShadowUserAvatarGroupOutline } from '@vimble/icons/PeopleShadowUserAvatarGroupOutline'
import { PlusAddSmallOutline } from '@vimble/icons/PlusAddSmallOutline'

export const SELECTED_ICON = CheckLargeCheckmarkFill
export const DEFAULT_ICON = PlusAddSmallOutline

export const unitFeaturesIcons: Readonly<Record<string, Glyph>> = {
  BED: BedOutline,
  CITV: BuildingOutline,
  COMAR: PeopleShadowUserAvatarGroupOutline,
  CRPK: GarageOutline,
  SECG: LockPrivateFill
}
