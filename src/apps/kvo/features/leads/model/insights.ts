import type { LeadInsights } from '@service/lead-management/LeadRecord'
import type { FormatMessage } from '../../../base/contexts/useLocalize'
import type { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import { NOT_AVAILABLE } from './leadTexts'

export interface Insight {
  title: string
  description: string
  id: string
  /** Maximum number of lines for the description. */
  numberOfline?: number
}

export function getLookingForInsight(insights: LeadInsights, formatMessage: FormatMessage): Insight {
  const { prefPropType1: type, prefDistrictName1: district } = insights
  return {
    title: formatMessage({ id: 'lead.details.looking.for' }),
    description:
      type || district
        ? // The combined text needs both values.
          type && district
          ? formatMessage({ id: 'lead.details.looking.for.address' }, { type, district })
          : type || district || ''
        : NOT_AVAILABLE,
    numberOfline: 2,
    id: 'leads-detail-insight-looking-for'
  }
}

export function getBedsBathInsight({ prefConfig1 }: LeadInsights, formatMessage: FormatMessage): Insight {
  const [bed, bath] = (prefConfig1 ?? '').split(' - ').map(part => Number.parseInt(part, 10) || 0)
  return {
    title: formatMessage({ id: 'lead.details.no.bedrooms.bathrooms' }),
    description: prefConfig1
      ? formatMessage({ id: 'lead.details.no.bedrooms.bathrooms.desc' }, { bed, bath: bath ?? 0 })
      : NOT_AVAILABLE,
    id: 'leads-detail-insight-bedroom-bathroom'
  }
}

export function getNoOfRecentlyContactedInsight(
  { recentAgentContacts: total = 0 }: LeadInsights,
  formatMessage: FormatMessage,
  pluralKey: typeof localeSingularOrMultiple
): Insight {
  return {
    title: formatMessage({ id: 'lead.details.no.recent.contact' }),
    description:
      total > 10
        ? formatMessage({ id: 'lead.details.recently.contacts_more_than_ten_agents' })
        : formatMessage({ id: pluralKey('lead.details.recently.contacts', total) }, { total }),
    id: 'leads-detail-insight-recently-contacted'
  }
}
