import type { CountedTextId } from '../../../base/formats/localeSingularOrMultiple'
import type { TextId } from '../../../base/texts/Texts'
import { Colors } from '../../../kit/theme/Colors'
import { VerifiedListingStatus } from './VerifiedListingStatus'

export const VL_AUTOMATION_IDS = {
  BADGE_BUTTON: 'vl-badge-button',
  BADGE_BUTTON_TEXT: 'vl-badge-button-text'
} as const

interface BadgeConfig {
  textLocaleKey: TextId | CountedTextId
  styleProps: { backgroundColor: string; color: string }
  /** Whether to show an arrow, as a sign that the agent has to do something. */
  showArrowIcon: boolean
}

const good = { backgroundColor: Colors.greenLightest, color: Colors.greenDark }
const open = { backgroundColor: Colors.kvoBlueLightest, color: Colors.kvoBlue }
const urgent = { backgroundColor: Colors.seashellPeach, color: Colors.orangeDark }
const bad = { backgroundColor: Colors.fairPink, color: Colors.red }

/** Badges by verification status. Listings that can't be verified have none. */
export const vlBadgeConfig: Readonly<Partial<Record<VerifiedListingStatus, BadgeConfig>>> = {
  [VerifiedListingStatus.Eligible]: { textLocaleKey: 'vl.badge.eligible', styleProps: open, showArrowIcon: true },
  [VerifiedListingStatus.InReview]: { textLocaleKey: 'vl.badge.in_review', styleProps: open, showArrowIcon: false },
  [VerifiedListingStatus.Verified]: { textLocaleKey: 'vl.badge.verified', styleProps: good, showArrowIcon: false },
  [VerifiedListingStatus.ExpiringSoon]: { textLocaleKey: 'vl.badge.expiring', styleProps: urgent, showArrowIcon: true },
  [VerifiedListingStatus.Renew]: { textLocaleKey: 'vl.badge.renew', styleProps: good, showArrowIcon: false },
  [VerifiedListingStatus.Expired]: { textLocaleKey: 'vl.badge.expired', styleProps: urgent, showArrowIcon: true },
  [VerifiedListingStatus.Rejected]: { textLocaleKey: 'vl.badge.rejected', styleProps: bad, showArrowIcon: true },
  [VerifiedListingStatus.Removed]: { textLocaleKey: 'vl.badge.removed', styleProps: bad, showArrowIcon: true },
  [VerifiedListingStatus.ExtensionRejected]: {
    textLocaleKey: 'vl.badge.extension_rejected',
    styleProps: bad,
    showArrowIcon: true
  }
}
