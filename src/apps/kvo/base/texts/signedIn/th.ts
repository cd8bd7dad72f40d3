import type { Translated } from '../Texts'
import { adProducts } from '../th/adProducts'
import { choice } from '../th/choice'
import { dates } from '../th/dates'
import { entitlements } from '../th/entitlements'
import { featuredAgent } from '../th/featuredAgent'
import { headers } from '../th/headers'
import { listingActions } from '../th/listingActions'
import { listingFilters } from '../th/listingFilters'
import { listingPieces } from '../th/listingPieces'
import { lists } from '../th/lists'
import { messages } from '../th/messages'
import { payments } from '../th/payments'
import { performance } from '../th/performance'
import { sheets } from '../th/sheets'
import { video } from '../th/video'
import type { en } from './en'

export const th: Translated<typeof en> = {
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
}
