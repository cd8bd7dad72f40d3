import type { TextId } from '../../../base/texts/Texts'
import { translate } from '../../../base/texts/translate'

/** Sort orders of the list, with the default one first. */
export const SORT_OPTIONS = [
  { code: 1, description: 'sort_newest' },
  { code: 2, description: 'sort_oldest' }
] as const satisfies { code: number; description: TextId }[]

export type SortCode = (typeof SORT_OPTIONS)[number]['code']

export const getSortDescription = (sortByCode: SortCode): string =>
  translate(SORT_OPTIONS.find(({ code }) => code === sortByCode)!.description)
