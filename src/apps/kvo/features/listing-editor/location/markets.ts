import { ExternalApps } from '@platform/links/chatApps'
import { selectByMarket } from '../../../base/constants/build'
import { PropertyTypeGroup } from '../../../base/constants/transactions'

/**
 * Property types for which the location search has all buildings. Agents report missing ones instead of entering them
 * by hand.
 */
export const DISABLED_PROPERTY_TYPE_GROUPS = selectByMarket<readonly string[]>({
  sg: [],
  my: [PropertyTypeGroup.Condo],
  th: [PropertyTypeGroup.Condo, 'A']
})

/** The messaging app in which agents report a missing project. */
export const MISSING_PROPERTY_CONTACT_INFO = selectByMarket({
  sg: undefined,
  my: ExternalApps.Whatsapp,
  th: ExternalApps.Line
})

export const LINE_ID_TECHNICAL_ASSISTANCE = selectByMarket({ sg: undefined, my: undefined, th: 'tallowen' })
