import type { InfoItem } from '../data/useProjectDetails'

/** Leaves out the lines of which a project's record knows no more than their beginning. */
export const knownInfo = (items: readonly InfoItem[]) =>
  items.filter(({ label }) => !/^(Developed by)?\s*$/.test(label))
