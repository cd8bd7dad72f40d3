import { changed, type Form } from './forms'

/**
 * What nobody has promised of the services' answers, and the app can do without: how else a real one may have it.
 * The fault "open" brings the first form, "open:2" the second, or again the first where there is one alone.
 *
 * An answer goes by its path, as faults do ("GET /sf2/agent" for one method alone), a member by its place, in which
 * "*" stands for each item of a list or each member of a record.
 */
export const openAnswers: Record<string, Record<string, Form[]>> = {
  '/bff/v1/listingManagement': {
    'listings.*.media.cover': [
      changed(cover => ({ V550: (cover as { url: string }).url })),
      changed(cover => ({ V150: (cover as { url: string }).url }))
    ]
  }
}
