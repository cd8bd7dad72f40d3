import type { TextId } from '../../../base/texts/Texts'
import { VerifiedListingStatus } from '../../my-listings/offers'
import type { StatusBadgeProps } from '../parts/StatusBadge'

interface StatusTexts {
  badge: TextId
  type: StatusBadgeProps['type']
  description: TextId
  /** Label of the date on which the verification ends. */
  timeline?: TextId
  /** Label of the button for a new application. */
  apply?: TextId
  /** Whether to show the reasons for a rejection. */
  isRejection?: boolean
  /** Whether to show a button to edit the listing, because changes may help. */
  canEdit?: boolean
}

export const statusTexts: Readonly<Record<VerifiedListingStatus, StatusTexts>> = {
  [VerifiedListingStatus.Eligible]: { badge: 'vl.badge.eligible', type: 'inactive', description: 'vl.detail.eligible' },
  [VerifiedListingStatus.InReview]: {
    badge: 'vl.badge.in_review',
    type: 'inactive',
    description: 'vl.detail.in_review'
  },
  [VerifiedListingStatus.Verified]: {
    badge: 'vl.badge.verified',
    type: 'success',
    description: 'vl.detail.verified',
    timeline: 'vl.detail.until'
  },
  [VerifiedListingStatus.ExpiringSoon]: {
    badge: 'vl.detail.expiring',
    type: 'warning',
    description: 'vl.detail.expiring.description',
    timeline: 'vl.detail.until',
    apply: 'vl.detail.renew'
  },
  [VerifiedListingStatus.Renew]: {
    badge: 'vl.badge.renew',
    type: 'success',
    description: 'vl.detail.renewing',
    timeline: 'vl.detail.until'
  },
  [VerifiedListingStatus.ExtensionRejected]: {
    badge: 'vl.badge.extension_rejected',
    type: 'error',
    description: 'vl.detail.extension_rejected',
    timeline: 'vl.detail.until',
    apply: 'vl.detail.apply_again',
    isRejection: true,
    canEdit: true
  },
  [VerifiedListingStatus.Expired]: {
    badge: 'vl.badge.expired',
    type: 'warning',
    description: 'vl.detail.expired',
    timeline: 'vl.detail.until',
    apply: 'vl.detail.renew'
  },
  [VerifiedListingStatus.Rejected]: {
    badge: 'vl.badge.rejected',
    type: 'error',
    description: 'vl.detail.rejected',
    apply: 'vl.detail.apply_again',
    isRejection: true,
    canEdit: true
  },
  [VerifiedListingStatus.Removed]: {
    badge: 'vl.badge.removed',
    type: 'error',
    description: 'vl.detail.removed',
    apply: 'vl.detail.apply_again',
    isRejection: true,
    canEdit: true
  },
  [VerifiedListingStatus.NotEligible]: {
    badge: 'vl.detail.not_eligible',
    type: 'inactive',
    description: 'vl.detail.not_eligible.description',
    canEdit: true
  }
}
