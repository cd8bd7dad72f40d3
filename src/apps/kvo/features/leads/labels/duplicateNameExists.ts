import type { LeadLabel } from '@service/lead-management/LeadRecord'

/** Whether another label has this name, ignoring case. `editedLabelId` is the label being edited, if any. */
export function duplicateNameExists(
  labels: readonly LeadLabel[] | undefined,
  name: string,
  editedLabelId?: string
): boolean {
  const normalizedName = name.trim().toLowerCase()
  return Boolean(
    labels?.some(
      label => label.name.toLowerCase() === normalizedName && (!editedLabelId || label.labelId !== editedLabelId)
    )
  )
}
