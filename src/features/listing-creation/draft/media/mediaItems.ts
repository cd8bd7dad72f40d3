import type { ImageItem, VideoItem } from '@core/database/draftMedia'
import type { Writable, Writer } from '@core/database/entity'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import type { ListingDao } from '@core/database/ListingDao'
import { MediaSection, mediaFieldOf } from './MediaSection'

export type Id = number | string
export type Item = ImageItem | VideoItem
type Draft = Writable<ListingCreationEntity>

export const isSame = (one: unknown, other: unknown) => String(one) === String(other)

/**
 * Writes media to all drafts of the listing, because uploads continue after the agent has left and reopened it. The new
 * draft needs their photos. The old draft needs the agent's latest captions and cover, or automatic ones replace them.
 */
export async function writeMedia(
  drafts: ListingDao,
  draftId: string,
  writer: Writer<ListingCreationEntity>
): Promise<ListingCreationEntity> {
  const draft = await drafts.upsertListing(draftId, writer)
  for (const other of await drafts.draftsOf(draft.listingId!))
    if (other !== draftId) await drafts.upsertListing(other, writer)
  return draft
}

export function setItems(draft: Draft, section: MediaSection, items: readonly Item[]) {
  draft[mediaFieldOf[section]] = items as readonly (ImageItem & VideoItem)[]
}

export function addItems(draft: Draft, section: MediaSection, added: readonly Item[]) {
  if (added.length === 0) return
  const ids = new Set(added.map(({ id }) => id))
  // If the draft was opened after the upload, it may already contain these media.
  const items = [...(draft[mediaFieldOf[section]] ?? []).filter(({ id }) => !ids.has(id)), ...added]
  // Sort the photos, because uploads can finish in any order.
  if (section === MediaSection.Photo) items.sort((a, b) => a.sortOrder - b.sortOrder)
  setItems(draft, section, items)
}

export function changeItem(
  draft: Draft,
  sections: readonly MediaSection[],
  mediaId: Id,
  changes: Partial<ImageItem & VideoItem>
) {
  for (const section of sections) {
    const items: readonly Item[] | null | undefined = draft[mediaFieldOf[section]]
    if (!items?.some(({ id }) => isSame(id, mediaId))) continue
    setItems(
      draft,
      section,
      items.map(item => (isSame(item.id, mediaId) ? { ...item, ...changes } : item))
    )
  }
}
