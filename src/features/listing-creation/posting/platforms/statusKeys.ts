import type { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import type { TextKey } from '../../texts/useTexts'

/** Texts for the status of a listing on a marketplace. */
export const statusKeys: Record<ListingStatus, TextKey> = {
  ACT: 'listing_status_act',
  DRAFT: 'listing_status_draft',
  COMP: 'listing_status_comp',
  EXP: 'listing_status_exp',
  SUSP: 'listing_status_susp',
  DEL: 'listing_status_del',
  CONV: 'listing_status_conv',
  PAUSE: 'listing_status_pause'
}
