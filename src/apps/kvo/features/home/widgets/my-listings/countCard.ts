import { ArrowPathUpOutline } from '@vimble/icons/ArrowPathUpOutline'
import { ChevronDoubleUpOutline } from '@vimble/icons/ChevronDoubleUpOutline'
import { ChevronTopSmallOutline } from '@vimble/icons/ChevronTopSmallOutline'
import { Repeat2RetweetOutline } from '@vimble/icons/Repeat2RetweetOutline'
import { RocketStartupLaunchOutline } from '@vimble/icons/RocketStartupLaunchOutline'
import { ListingStatusCodes } from '../../../../base/constants/listings'
import { parseQuery, type Query, queryOf } from '../../../../kit/links/parseQuery'
import type { SummaryIcon } from './cards'

const icons = new Map<string, SummaryIcon>([
  ['isZephraPro', ChevronDoubleUpOutline],
  ['isZephra', ChevronDoubleUpOutline],
  ['isBoost', RocketStartupLaunchOutline],
  ['isPromoted', ArrowPathUpOutline],
  ['isRepost', Repeat2RetweetOutline],
  // Links can also use these names for boosts and promoted listings.
  ['isBoosted', RocketStartupLaunchOutline],
  ['isPromotedListing', ArrowPathUpOutline]
])

/**
 * Parses the link of a card that shows a listing count. Returns the parameters for the listings screen, and the icon of
 * the ad product in the link.
 */
export function countCard(cta?: string | null): { params: Query; icon: SummaryIcon } {
  if (!cta) return { params: { status_code: ListingStatusCodes.Active }, icon: ChevronTopSmallOutline }
  const parameters = queryOf(cta)
    .split('&')
    .filter(item => item.includes('='))
  const params = parseQuery(parameters.join('&'))
  return { params, icon: icons.get(String(params.products)) ?? ChevronTopSmallOutline }
}
