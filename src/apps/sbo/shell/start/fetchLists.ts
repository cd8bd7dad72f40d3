import type { ApolloClient } from '@apollo/client'
import { KEY } from '../../base/storage/KEY'
import { records } from '../../base/storage/records'
import type { AppData } from '../../stores/studio/useStudio'
import { REFERENCES_QUERY } from './REFERENCES_QUERY'

type Entry = { code?: unknown; description?: unknown } | null

const isWhole = (entry: Entry) => [entry?.code, entry?.description].every(value => (value ?? null) !== null)

const ignore = () => undefined

/** Cleans up the lists: null becomes an empty list, and entries without a code or description are removed. */
export function formatReference(references: Partial<AppData>): AppData {
  const lists = Object.entries(references).map(([name, list]) => [
    name,
    Array.isArray(list) ? list.filter(isWhole) : []
  ])
  return Object.fromEntries(lists)
}

/**
 * Loads the reference lists and stores them for offline starts. Analytics reads the property types from a separate
 * record, as a JSON string.
 */
export async function fetchLists(client: ApolloClient): Promise<AppData> {
  const { data } = await client.query({ query: REFERENCES_QUERY, fetchPolicy: 'no-cache' })
  if (!data?.references) throw new Error('The response has no reference lists')
  const appData = formatReference(data.references)
  records.setItem(KEY.referenceData, appData).catch(ignore)
  records.setItem(KEY.referenceDataPropertyType, JSON.stringify(appData.propertyTypes)).catch(ignore)
  return appData
}

/** Returns the reference lists that `fetchLists` last stored on this device. */
export const readLastLists = async (): Promise<AppData | undefined> =>
  (await records.getItem<AppData>(KEY.referenceData).catch(ignore)) ?? undefined
