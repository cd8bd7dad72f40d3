// What other features use of the agent's leads.

import { late } from '@vimble/foundation/late'
import { LeadCardPlaceholder } from './list/LeadCardPlaceholder'

/** The home screen does not wait for it. */
export const LeadCard = late(async () => (await import('./list/LeadCard')).LeadCard, LeadCardPlaceholder)
