import { sectionsByAge } from '@core/dates/sectionsByAge'
import type { LeadLabel, LeadRecord } from '@service/lead-management/LeadRecord'
import type { FormatMessage } from '../../../base/contexts/useLocalize'

export interface LeadSection {
  title: string
  data: readonly LeadRecord[]
}

/** Puts leads into the list. Those that it holds already stay as they are; the newest stand first. */
export function mergeDataWithSections(
  held: readonly LeadSection[] = [],
  leads: readonly LeadRecord[] = [],
  formatMessage: FormatMessage
): LeadSection[] {
  const old = held.flatMap(({ data }) => data)
  const known = new Set(old.map(({ leadId }) => leadId))
  const all = [...old, ...removeDuplicatesByKey(leads, 'leadId').filter(({ leadId }) => !known.has(leadId))]
  all.sort((a, b) => Date.parse(b.updatedOn) - Date.parse(a.updatedOn))
  return sectionsByAge(all, ({ updatedOn }) => updatedOn).map(({ name, data }) => ({
    title: formatMessage({ id: `lead.section.${name}` }),
    data
  }))
}

/** The list with one lead changed, or nothing when the lead is not in it. What is false or missing changes nothing. */
export function findAndUpdateLeadItem(
  leadId: string,
  held: readonly LeadSection[],
  contacted?: boolean,
  read?: boolean,
  labels?: LeadLabel[]
): LeadSection[] | undefined {
  const section = held.findIndex(({ data }) => data.some(lead => lead.leadId === leadId))
  if (section < 0) return undefined
  const change = (lead: LeadRecord): LeadRecord => ({
    ...lead,
    isRead: read || lead.isRead,
    isContacted: contacted || lead.isContacted,
    labels: labels ?? lead.labels
  })
  return held.map((each, index) =>
    index === section ? { ...each, data: each.data.map(lead => (lead.leadId === leadId ? change(lead) : lead)) } : each
  )
}

/** Leaves out later items whose value was there before. */
export function removeDuplicatesByKey<T>(list: readonly T[], key: keyof T): T[] {
  const met = new Set<unknown>()
  return list.filter(item => !met.has(item[key]) && met.add(item[key]))
}
