import { type AgeSection, sectionsByAge } from '@core/dates/sectionsByAge'
import type { Lead } from './Lead'

export interface LeadSection {
  name: AgeSection
  data: Lead[]
}

/** Puts leads behind those of the list. New ones move the others to later pages, where they come again. */
export function mergeDataWithSections(held: readonly LeadSection[], leads: readonly Lead[]): LeadSection[] {
  const all = new Map(held.flatMap(({ data }) => data).map(lead => [lead.id, lead]))
  for (const lead of leads) if (!all.has(lead.id)) all.set(lead.id, lead)
  return sectionsByAge([...all.values()], ({ updatedDate }) => updatedDate)
}

/** The list after a lead has been read. */
export const updateDataInSections = (sections: readonly LeadSection[], leadId: string): LeadSection[] =>
  sections.map(section =>
    section.data.some(({ id }) => id === leadId)
      ? { ...section, data: section.data.map(lead => (lead.id === leadId ? { ...lead, isRead: true } : lead)) }
      : section
  )
