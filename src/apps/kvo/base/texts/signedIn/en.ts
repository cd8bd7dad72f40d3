import { adProducts } from '../en/adProducts'
import { choice } from '../en/choice'
import { dates } from '../en/dates'
import { entitlements } from '../en/entitlements'
import { featuredAgent } from '../en/featuredAgent'
import { headers } from '../en/headers'
import { listingActions } from '../en/listingActions'
import { listingFilters } from '../en/listingFilters'
import { listingPieces } from '../en/listingPieces'
import { lists } from '../en/lists'
import { messages } from '../en/messages'
import { payments } from '../en/payments'
import { performance } from '../en/performance'
import { sheets } from '../en/sheets'
import { video } from '../en/video'

/** Texts of shared components and stores that are only needed after the sign-in. */
export const en = {
  ...adProducts,
  ...choice,
  ...dates,
  ...entitlements,
  ...featuredAgent,
  ...headers,
  ...listingActions,
  ...listingFilters,
  ...listingPieces,
  ...lists,
  ...messages,
  ...payments,
  ...performance,
  ...sheets,
  ...video
} as const
