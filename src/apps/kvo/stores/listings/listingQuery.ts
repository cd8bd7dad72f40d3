import { COUNTRY } from '../../base/constants/build'
import { SortOrder, SortParam } from '../../base/constants/listingQuery'
import { ListingStatusCodes } from '../../base/constants/listings'
import { filterSelectionParams } from './filters/filters'
import { PAGE_SIZE, type Sort } from './ListingState'
import type { Listings } from './Listings'

type Query = Record<string, unknown>

export async function getCommonListingParams(this: Listings): Promise<Query | undefined> {
  const { auth, appState } = this.stores
  const agentId = auth.data?.user.agentId
  return agentId ? { region: COUNTRY, locale: appState.locale, agent_id: agentId } : undefined
}

/** The query of the list on show, with the page that goes on where it ends. */
export async function getListingParams(this: Listings): Promise<Query> {
  const { fetchInfo, fetchParams, filters, searchText, sortParam } = this
  const { page } = fetchInfo
  const isDraft = fetchParams.status_code === ListingStatusCodes.Draft
  return {
    ...(await this.getCommonListingParams()),
    ...(searchText ? { ...searchFor(searchText), page, limit: PAGE_SIZE } : { ...fetchParams, page }),
    sort: sortParam?.sortOption ?? (isDraft ? SortParam.UpdatedDate : SortParam.StartDate),
    order: sortParam ? getSortOrder(sortParam) : SortOrder.Descending,
    ...filterSelectionParams(filters)
  }
}

/** Agents copy listing numbers with blanks and hyphens. */
function searchFor(text: string): Query {
  const number = text.replace(/[\s-]/g, '')
  return /^\d+$/.test(number) ? { listing_id_prefix: Number.parseInt(number, 10) } : { property_name_or_title: text }
}

export const getSortOrder = ({ sortOption, order }: Sort): SortOrder =>
  order ?? (sortOption === SortParam.Name ? SortOrder.Ascending : SortOrder.Descending)
