import { KEY } from '../../base/storage/KEY'
import { records } from '../../base/storage/records'
import type { AppData } from '../../stores/studio/useStudio'

/** Keeps the property types for analytics, which reads them as a text within the record. */
export function formatReference({ references }: { references: AppData }): AppData {
  records.setItem(KEY.referenceDataPropertyType, JSON.stringify(references.propertyTypes)).catch(() => undefined)
  return references
}
