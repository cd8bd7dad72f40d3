import { KEY } from '../../base/storage/KEY'
import { records } from '../../base/storage/records'
import type { AppData } from '../../stores/studio/useStudio'

type Entry = { code?: unknown; description?: unknown } | null

const isWhole = (entry: Entry) => [entry?.code, entry?.description].every(value => (value ?? null) !== null)

/**
 * The lists as screens take them: one that the service leaves empty has no entries, and none lacks its name. The property
 * types are kept for analytics, which reads them as a text within the record.
 */
export function formatReference({ references }: { references?: Partial<AppData> | null }): AppData {
  const lists = Object.entries(references ?? {}).map(([name, list]) => [
    name,
    Array.isArray(list) ? list.filter(isWhole) : []
  ])
  const appData: AppData = Object.fromEntries(lists)
  records.setItem(KEY.referenceDataPropertyType, JSON.stringify(appData.propertyTypes)).catch(() => undefined)
  return appData
}
