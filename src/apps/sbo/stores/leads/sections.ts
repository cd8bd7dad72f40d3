import { type AgeSection, sectionsByAge } from '@core/dates/sectionsByAge'
import type { Lead } from './Lead'

export interface LeadSection {
  name: AgeSection
  data: Lead[]
}

const sectionsOf = (leads: readonly Lead[]): LeadSection[] => sectionsByAge(leads, ({ updatedDate }) => updatedDate)

const isSame = (one: object, other: object) => JSON.stringify(one) === JSON.stringify(other)

/**
 * Merges loaded leads into the list. With `isMore`, appends them, without leads that are already there: new leads push
 * others to later pages. Otherwise replaces the list. Unchanged leads keep their identity, so that their rows don't
 * rerender.
 */
export function mergeDataWithSections(
  current: readonly LeadSection[],
  leads: readonly Lead[],
  isMore: boolean
): LeadSection[] {
  const known = new Map(current.flatMap(({ data }) => data).map(lead => [lead.id, lead]))
  const all = new Map(isMore ? known : [])
  for (const lead of leads) {
    const before = known.get(lead.id)
    if (!all.has(lead.id)) all.set(lead.id, before && isSame(before, lead) ? before : lead)
  }
  return sectionsOf([...all.values()])
}

/** Groups the leads by date again, in case a new day has begun. */
export function sectionsOfToday(current: readonly LeadSection[]): readonly LeadSection[] {
  const leads = current.flatMap(({ data }) => data)
  const now = sectionsOf(leads)
  const isMoved =
    now.length !== current.length ||
    now.some(({ name, data }, at) => name !== current[at]?.name || data.length !== current[at].data.length)
  // Copy the leads, so that each row rerenders and shows a date instead of a time.
  return isMoved ? sectionsOf(leads.map(lead => ({ ...lead }))) : current
}

/** Returns the list with one lead marked as read. */
export const updateDataInSections = (sections: readonly LeadSection[], leadId: string): LeadSection[] =>
  sections.map(section =>
    section.data.some(({ id }) => id === leadId)
      ? { ...section, data: section.data.map(lead => (lead.id === leadId ? { ...lead, isRead: true } : lead)) }
      : section
  )
