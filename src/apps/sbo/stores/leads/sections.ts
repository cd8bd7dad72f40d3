import { type AgeSection, sectionsByAge } from '@core/dates/sectionsByAge'
import type { Lead } from './Lead'

export interface LeadSection {
  name: AgeSection
  data: Lead[]
}

const sectionsOf = (leads: readonly Lead[]): LeadSection[] => sectionsByAge(leads, ({ updatedDate }) => updatedDate)

const isSame = (one: object, other: object) => JSON.stringify(one) === JSON.stringify(other)

/**
 * The list with what the service has just answered: behind the others, or in their place. New leads move the others to
 * later pages, where they come again. Of one that says the same as before, the screen need not hear.
 */
export function mergeDataWithSections(
  held: readonly LeadSection[],
  leads: readonly Lead[],
  isMore: boolean
): LeadSection[] {
  const known = new Map(held.flatMap(({ data }) => data).map(lead => [lead.id, lead]))
  const all = new Map(isMore ? known : [])
  for (const lead of leads) {
    const before = known.get(lead.id)
    if (!all.has(lead.id)) all.set(lead.id, before && isSame(before, lead) ? before : lead)
  }
  return sectionsOf([...all.values()])
}

/** The same list on another day. */
export function sectionsOfToday(held: readonly LeadSection[]): readonly LeadSection[] {
  const leads = held.flatMap(({ data }) => data)
  const now = sectionsOf(leads)
  const isMoved =
    now.length !== held.length ||
    now.some(({ name, data }, at) => name !== held[at]?.name || data.length !== held[at].data.length)
  // Each row is drawn anew, with its date in the place of the time.
  return isMoved ? sectionsOf(leads.map(lead => ({ ...lead }))) : held
}

/** The list after a lead has been read. */
export const updateDataInSections = (sections: readonly LeadSection[], leadId: string): LeadSection[] =>
  sections.map(section =>
    section.data.some(({ id }) => id === leadId)
      ? { ...section, data: section.data.map(lead => (lead.id === leadId ? { ...lead, isRead: true } : lead)) }
      : section
  )
