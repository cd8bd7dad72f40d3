// Parts of the leads feature that other features use.

import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { LeadCardPlaceholder } from './list/LeadCardPlaceholder'

/** Loaded separately, so that the home screen doesn't wait for it. */
export const LeadCard = lazyComponent(async () => (await import('./list/LeadCard')).LeadCard, LeadCardPlaceholder)
