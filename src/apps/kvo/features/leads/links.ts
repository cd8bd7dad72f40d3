import {
  DlFilterMatcher,
  FilterCategory,
  LeadIntentFilter,
  LeadQualityFilter,
  LeadStatusFilter
} from '../../base/constants/leads'
import { LEADS } from '../../base/constants/screenNames'
import type { Links } from '../../kit/Feature'
import { type LinkParameters, splitList } from '../../kit/links/LinkParameters'
import { openURL } from '../../kit/links/openURL'
import { first } from '../../kit/links/parseQuery'
import { DeeplinkScreens } from '../../kit/links/routePatterns'
import root from '../../stores/AppStore'

/** Lead filters as a list with one object for each category. */
export type LeadFilters = { [category: string]: string[] }[]

const vagueQualities = ['COLD', 'NEW', 'OLD']

function qualities(items: string[]): string[] {
  const others = items.filter(item => !vagueQualities.includes(item))
  return items.includes('COLD') && items.includes('NEW') ? [...others, LeadQualityFilter.Others] : others
}

function intents(items: string[]): string[] {
  const { Seller, Other } = LeadIntentFilter
  if (!items.includes(Seller)) return [Other]
  return items.length === 1 ? [Seller] : [Seller, Other]
}

const statuses = (items: string[]): string[] => [
  items.includes('READ') && items.includes('NEW') ? LeadStatusFilter.Read : LeadStatusFilter.Unread
]

const unchanged = (items: string[]) => items

const leadFilters = [
  ['quality', FilterCategory.LeadQuality, qualities],
  ['via', FilterCategory.InterestedVia, unchanged],
  ['type', FilterCategory.LeadType, unchanged],
  ['leadIntent', FilterCategory.LeadIntent, intents],
  ['role', FilterCategory.Role, unchanged],
  ['status', FilterCategory.Status, statuses]
] as const

export const mapLeadFilters = (parameters: LinkParameters): LeadFilters =>
  leadFilters.map(([name, category, mapValues]) => {
    const value = parameters[name]
    const allowed = DlFilterMatcher.find(({ key }) => key === category)?.allowedValues
    const values = value === undefined ? [] : mapValues(splitList(value.toUpperCase()))
    return { [category]: values.filter(each => allowed?.includes(each)) }
  })

export const links: Links = {
  pages: {
    [DeeplinkScreens.LeadsManagement]: (parameters, isNotification) => {
      const { leadId, listingId, source, watchlistId, downloadToken } = parameters
      const [leads, downloads] = [root.getIfAvailable('leads'), root.getIfAvailable('downloadLeadsService')]
      if (leads) leads.isDeeplink = isNotification
      if (downloads) downloads.downloadToken = downloadToken
      openURL(
        LEADS,
        leadId
          ? { leadId, listingId, linkParamsSource: source, watchlistId }
          : { leadId: undefined, filters: mapLeadFilters(parameters) }
      )
    }
  },
  screens: {
    [LEADS]: {
      params: ({ leadId, listingId, linkParamsSource, watchlistId }) => ({
        leadId: first(leadId),
        listingId: first(listingId),
        linkParamsSource: first(linkParamsSource),
        watchlistId: first(watchlistId)
      })
    }
  }
}
