import { dayjs } from '@core/dates/dayjs'
import { useCallback } from 'react'
import { useLocalize } from '../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../base/dates/formats'
import type { GalleryItem, Section } from './GalleryItem'

const PER_ROW = 3

/** Rows of photos and videos, by section title. */
export type MediaSections = ReadonlyMap<string, readonly (readonly GalleryItem[])[]>

export function useCommon() {
  const { formatMessage, locale } = useLocalize()
  const getSection = useCallback(
    (modifiedAt: number): Section => {
      const now = dayjs()
      const time = dayjs.unix(modifiedAt)
      if (now.diff(time, 'hour') < 7 * 24) {
        return { order: 0, title: formatMessage({ id: 'edit_listing.media_gallery_recent' }) }
      }
      if (time.isSame(now, 'month')) {
        return { order: 1, title: formatMessage({ id: 'edit_listing.media_gallery_last_month' }) }
      }
      if (time.isSame(now, 'year')) {
        return { order: 12 - time.month() + 2, title: formatISODateForCurrentLocale(time, 'MMMM', locale) }
      }
      return { order: now.year() - time.year() + 15, title: formatISODateForCurrentLocale(time, 'YYYY', locale) }
    },
    [formatMessage, locale]
  )
  return { getSection }
}

/** Adds items to the rows of their sections. Existing items stay where they are. */
export function formatMediaBySection(items: readonly GalleryItem[], existing: MediaSections): MediaSections {
  const sections = new Map(existing)
  for (const item of items) {
    const title = item.section?.title ?? ''
    const rows = sections.get(title) ?? []
    if (rows.some(row => row.some(({ id }) => id === item.id))) continue
    const last = rows.at(-1)
    sections.set(title, last && last.length < PER_ROW ? [...rows.slice(0, -1), [...last, item]] : [...rows, [item]])
  }
  return sections
}
