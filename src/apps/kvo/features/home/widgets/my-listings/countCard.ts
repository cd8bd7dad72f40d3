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
  // Names that the dashboard's links use for the same two products.
  ['isBoosted', RocketStartupLaunchOutline],
  ['isPromotedListing', ArrowPathUpOutline]
])

/** Returns the listings screen's query from a count's link, and the icon of its ad product. */
export function countCard(cta?: string | null): { params: Query; icon: SummaryIcon } {
  if (!cta) return { params: { status_code: ListingStatusCodes.Active }, icon: ChevronTopSmallOutline }
  const parameters = queryOf(cta)
    .split('&')
    .filter(item => item.includes('='))
  const params = parseQuery(parameters.join('&'))
  return { params, icon: icons.get(String(params.products)) ?? ChevronTopSmallOutline }
}
