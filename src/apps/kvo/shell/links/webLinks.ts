import {
  DlFilterMatcher,
  FilterCategory,
  LeadIntentFilter,
  LeadQualityFilter,
  LeadStatusFilter
} from '../../base/constants/leads'
import { NotificationTypeEnum } from '../../base/constants/watchlists'
import { decode } from '../../kit/links/parseQuery'
import { isMarketplaceLink } from './knownHosts'

export type LinkParameters = Partial<Record<string, string>>

/** What a link to a marketplace site asks for; its last part names the screen. */
export function parseUrlParameters(link: string): LinkParameters | undefined {
  if (!link) return undefined
  if (!isMarketplaceLink(link)) return {}
  const parameters: LinkParameters = {}
  const screen = link.slice(link.lastIndexOf('/') + 1).split('?')[0]
  if (screen) parameters.screen = screen
  for (const item of link.split('?').flatMap(piece => piece.split('&'))) {
    const [key, value] = item.split('=')
    if (key && value) parameters[key] = decode(value)
  }
  return parameters
}

/** The values of a parameter that lists them with commas. */
export const listed = (value = ''): string[] => value.split(',').filter(Boolean)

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

const asTheyAre = (items: string[]) => items

const leadFilters = [
  ['quality', FilterCategory.LeadQuality, qualities],
  ['via', FilterCategory.InterestedVia, asTheyAre],
  ['type', FilterCategory.LeadType, asTheyAre],
  ['leadIntent', FilterCategory.LeadIntent, intents],
  ['role', FilterCategory.Role, asTheyAre],
  ['status', FilterCategory.Status, statuses]
] as const

/** The filters of the leads screen, each in an object of its own. */
export const mapLeadFilters = (parameters: LinkParameters): { [category: string]: string[] }[] =>
  leadFilters.map(([name, category, choose]) => {
    const value = parameters[name]
    const allowed = DlFilterMatcher.find(({ key }) => key === category)?.allowedValues
    const chosen = value === undefined ? [] : choose(listed(value.toUpperCase()))
    return { [category]: chosen.filter(each => allowed?.includes(each)) }
  })

const notificationTypes: string[] = Object.values(NotificationTypeEnum)

export const mapWatchlistNotificationsFilters = ({ type }: LinkParameters) => ({
  type: listed(type).filter(each => notificationTypes.includes(each))
})
