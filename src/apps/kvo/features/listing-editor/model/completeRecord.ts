import { comparer } from 'mobx'
import { COUNTRY, Countries } from '../../../base/constants/build'
import type { ListingRecord } from '../record/ListingRecord'
import { read } from '../record/paths'
import { clearOutdatedAnswers } from '../rules/clearOutdatedAnswers'
import { DEFAULT_LAT_LONG } from '../rules/defaultPosition'
import type { RuleSet } from '../rules/RuleSet'

/** Makes a deep copy. */
export const copyOf = <T>(record: T): T => JSON.parse(JSON.stringify(record)) as T

const rooms = ['$.sizes.bedrooms.value', '$.sizes.bathrooms.value']

const haveRoomsChanged = (listing: ListingRecord, server: ListingRecord) =>
  rooms.some(path => !comparer.structural(numberAt(listing, path), numberAt(server, path)))

/**
 * Whether the project or the number of rooms has changed since the last save. The available library media depend on
 * both.
 */
export const hasLibraryChanged = (listing: ListingRecord, server: ListingRecord) =>
  String(listing.property?.id ?? '') !== String(server.property?.id ?? '') || haveRoomsChanged(listing, server)

const selectionOf = ({ media }: ListingRecord) =>
  [media?.excluded, media?.propertyFloorplans?.map(({ id }) => id)].map(ids => [...new Set(ids)].sort())

/** Whether the selection of library media waits for the next save of the listing. */
export const isSelectionUnsaved = (listing: ListingRecord, server: ListingRecord) =>
  hasLibraryChanged(listing, server) || !comparer.structural(selectionOf(listing), selectionOf(server))

/**
 * Returns the listing to send: a copy with the values that the service requires, and without answers that no longer
 * apply.
 */
export function completeRecord(
  listing: ListingRecord,
  server: ListingRecord,
  agent: { agentId?: number | string; fullName?: string } | undefined,
  config: RuleSet
): ListingRecord {
  const record = copyOf(listing)
  clearOutdatedAnswers(record, server, config)
  if (!record.agent?.id) record.agent = { ...record.agent, id: agent?.agentId ?? '', name: agent?.fullName ?? '' }
  const { latitude, longitude } = record.location ?? {}
  if (!latitude || !longitude) record.location = { ...record.location, ...DEFAULT_LAT_LONG[COUNTRY] }
  if (COUNTRY === Countries.Th && record.id) record.localizedHeadline = ''

  const { media } = record
  const isLoaded = Object.keys(server).length > 0
  // Drop the project's floor plans that were chosen for another number of rooms.
  if (isLoaded && media && haveRoomsChanged(record, server)) {
    const former = new Set(server.media?.propertyFloorplans?.map(({ id }) => id))
    const { propertyFloorplans: plans = [], excluded = [] } = media
    record.media = {
      ...media,
      propertyFloorplans: plans.filter(({ id }) => !former.has(id)),
      excluded: [...excluded, ...plans.flatMap(({ id }) => (former.has(id) ? id : []))]
    }
  }
  return record
}

/** Reads a number, which the form may have stored as a string. */
function numberAt(record: ListingRecord, path: string): number | undefined {
  const value = read(record, path)
  return value === undefined || value === null || value === '' ? undefined : Number(value)
}
