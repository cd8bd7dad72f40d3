import type { InfoItem } from '../data/useProjectDetails'

/** Removes lines without a value, such as "Developed by" without a name. */
export const withoutEmptyInfo = (items: readonly InfoItem[]) =>
  items.filter(({ label }) => !/^(Developed by)?\s*$/.test(label))
