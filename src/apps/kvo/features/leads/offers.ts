// Parts of the leads feature that other features use.

import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { LeadCardPlaceholder } from './list/LeadCardPlaceholder'

/** Lazy-loaded, so that the home screen doesn't wait for the code of the lead card. */
export const LeadCard = lazyComponent(async () => (await import('./list/LeadCard')).LeadCard, LeadCardPlaceholder)

export { getCoBrokeWhatsappTemple } from './model/whatsappMessage'
