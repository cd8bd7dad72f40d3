import type { LeadLabel } from '@service/lead-management/LeadRecord'
import { COUNTRY, Countries } from '../../../base/constants/build'
import { LdmFeatureKey } from '../../../base/constants/entitlements'
import {
  FilterCategory,
  LeadIntentFilter,
  LeadQualityFilter,
  LeadRoleFilter,
  LeadStatusFilter,
  LeadTypeFilter,
  PlatformFilter
} from '../../../base/constants/leads'
import type { FormatMessage } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import type { FilterItem } from '../model/filterHelpers'
import { LeadSourceAction } from '../model/leadEnums'
import { leadSourceConversion } from '../model/leadTexts'

export interface ShownFilter extends FilterItem {
  text: string
}

export interface ShownSection {
  title: string
  data: ShownFilter[]
}

const { LeadQuality, InterestedVia, LeadType, LeadIntent, Role, Status, Platform } = FilterCategory

type OptionEntry = readonly [FilterCategory, string, TextId]
interface Group {
  title: TextId
  options: readonly OptionEntry[]
  /** Lead-management feature without which this group of filters is hidden. */
  feature?: string
}

const status: Group = {
  title: 'lead.filter.status',
  options: [
    [Status, LeadStatusFilter.Read, 'lead.filter.status.all'],
    [Status, LeadStatusFilter.Unread, 'lead.filter.status.unread']
  ]
}
const groups: readonly Group[] = [
  status,
  {
    title: 'lead.filter.quality',
    feature: LdmFeatureKey.LeadQuality,
    options: [
      [LeadQuality, LeadQualityFilter.Hot, 'lead.filter.quality.hot'],
      [LeadQuality, LeadQualityFilter.Warm, 'lead.filter.quality.warm'],
      [LeadQuality, LeadQualityFilter.Others, 'lead.filter.quality.others']
    ]
  },
  {
    title: 'lead.filter.role',
    feature: LdmFeatureKey.LeadEnquirerType,
    options: [
      [Role, LeadRoleFilter.Agent, 'lead.filter.role.agent'],
      [Role, LeadRoleFilter.Other, 'lead.filter.role.other']
    ]
  },
  {
    title: 'lead.filter.type',
    options: [
      [LeadType, LeadTypeFilter.Active, 'lead.filter.type.active'],
      [LeadType, LeadTypeFilter.Inactive, 'lead.filter.type.inactive'],
      [LeadIntent, LeadIntentFilter.Seller, 'lead.filter.intent.seller'],
      [LeadIntent, LeadIntentFilter.Other, 'lead.filter.intent.other']
    ]
  },
  {
    title: 'lead.filter.platform',
    options: [[Platform, PlatformFilter.CobrokeMarketwatch, 'lead.filter.platform.cobroke']]
  }
]

/** Only Thai agents get leads through LINE. */
const channels = Object.values(LeadSourceAction).filter(
  channel => COUNTRY === Countries.Th || channel !== LeadSourceAction.Line
)

/** Returns the lead filters that are available to an agent with the given features. */
export function filterSections(
  formatMessage: FormatMessage,
  enabledFeatures: readonly string[],
  labels: readonly LeadLabel[]
): ShownSection[] {
  const sections = groups
    .filter(({ feature }) => !feature || enabledFeatures.includes(feature))
    .map(({ title, options }) => ({
      title: formatMessage({ id: title }),
      data: options.map(([key, value, id]): ShownFilter => ({ key, value, text: formatMessage({ id }) }))
    }))
  const channelSection = {
    title: formatMessage({ id: 'lead.filter.via' }),
    data: channels.map(value => ({ key: InterestedVia, value, text: leadSourceConversion({ formatMessage, value }) }))
  }
  const labelSection = {
    title: formatMessage({ id: 'lead.labels' }),
    data: labels.map(({ labelId, name }) => ({ key: FilterCategory.Labels, value: labelId, text: name }))
  }
  const isLabelled = enabledFeatures.includes(LdmFeatureKey.Label) && labels.length > 0
  return [...sections.slice(0, -1), channelSection, ...sections.slice(-1), ...(isLabelled ? [labelSection] : [])]
}

/** Checks or unchecks an option. "All" and "unread" exclude each other. */
export const toggleFilter = (sections: readonly ShownSection[], { key, value }: ShownFilter): ShownSection[] =>
  sections.map(section => ({
    ...section,
    data: section.data.map(item => {
      if (item.key !== key) return item
      if (item.value === value) return { ...item, checked: !item.checked }
      return key === Status ? { ...item, checked: false } : item
    })
  }))
