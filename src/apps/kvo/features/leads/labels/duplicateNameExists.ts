import type { LeadLabel } from '@service/lead-management/LeadRecord'

/** Whether another label has the name. A label that is being changed may keep its own: hand in its id. */
export function duplicateNameExists(labels: readonly LeadLabel[] | undefined, name: string, ownId?: string): boolean {
  const wanted = name.trim().toLowerCase()
  return Boolean(labels?.some(label => label.name.toLowerCase() === wanted && (!ownId || label.labelId !== ownId)))
}
