// Parts of the leads feature that other features use.

import { late } from '@vimble/foundation/late'
import { LeadCardPlaceholder } from './list/LeadCardPlaceholder'

/** Loaded separately, so that the home screen doesn't wait for it. */
export const LeadCard = late(async () => (await import('./list/LeadCard')).LeadCard, LeadCardPlaceholder)
