import type { Glyph } from '@vimble/icon/Glyph'
import { BadgeVerifiedAwardOutline } from '@vimble/icons/BadgeVerifiedAwardOutline'
import { DocumentWithLinesListPageFileOutline } from '@vimble/icons/DocumentWithLinesListPageFileOutline'
import { HomeDoorHouseOutline } from '@vimble/icons/HomeDoorHouseOutline'
import { PeopleShadowUserAvatarGroupOutline } from '@vimble/icons/PeopleShadowUserAvatarGroupOutline'
import { PlusSquareAddOutline } from '@vimble/icons/PlusSquareAddOutline'
import { SearchMagnifyingGlassOutline } from '@vimble/icons/SearchMagnifyingGlassOutline'
import type { TextId } from '../../base/texts/Texts'
import { VL_AUTOMATION_IDS as cardIds } from '../my-listings/offers'

export const ScreenName = {
  Introduction: 'VerifiedListingIntroduction',
  Verification: 'VerifiedListingVerification',
  Detail: 'VerifiedListingDetail'
} as const
export type ScreenName = (typeof ScreenName)[keyof typeof ScreenName]

export const VL_AUTOMATION_IDS = {
  ...cardIds,
  MISSING_CRITERIA: 'vl-missing-criteria',
  BADGE: 'vl-badge',
  BADGE_TEXT: 'vl-badge-text',
  MODAL_FOOTER: 'vl-modal-footer',
  MODAL_CONTENT_VERIFICATION: 'vl-modal-content-verification',
  NEXT_BUTTON: 'vl-next-button',
  UPLOAD_BLOCK: 'vl-upload-block'
} as const

interface IntroductionPoint {
  textLocaleKey: TextId
  icon: Glyph
}

interface IntroductionSection {
  titleLocaleKey: TextId
  descriptionLocaleKey: TextId
}

interface IntroductionConfig {
  verifiedListingsInfo: IntroductionSection & { benefits: readonly IntroductionPoint[] }
  preVerificationStep: IntroductionSection & { documentList: readonly IntroductionPoint[] }
}

export const vLIntroductionConfig: IntroductionConfig = {
  verifiedListingsInfo: {
    titleLocaleKey: 'vl.introduction.title',
    descriptionLocaleKey: 'vl.introduction.description',
    benefits: [
      { textLocaleKey: 'vl.introduction.benefit.badge', icon: BadgeVerifiedAwardOutline },
      { textLocaleKey: 'vl.introduction.benefit.search', icon: SearchMagnifyingGlassOutline },
      { textLocaleKey: 'vl.introduction.benefit.trust', icon: PeopleShadowUserAvatarGroupOutline }
    ]
  },
  preVerificationStep: {
    titleLocaleKey: 'vl.introduction.documents.title',
    descriptionLocaleKey: 'vl.introduction.documents.description',
    documentList: [
      { textLocaleKey: 'vl.introduction.documents.authorisation', icon: DocumentWithLinesListPageFileOutline },
      { textLocaleKey: 'vl.introduction.documents.ownership', icon: HomeDoorHouseOutline }
    ]
  }
}

export const uploadBlockConfig: { supportedFileTypesLocaleKey: TextId; sizeLimitLocaleKey: TextId; icon: Glyph } = {
  supportedFileTypesLocaleKey: 'vl.upload.types',
  sizeLimitLocaleKey: 'vl.upload.limit',
  icon: PlusSquareAddOutline
}

export const uploadLimit = 10 * 1024 * 1024
export const uploadTypes: readonly string[] = ['application/pdf', 'image/jpeg', 'image/png']
