/** Returns each valid media ID once. */
export const normalizeMediaIds = (ids: readonly unknown[] | undefined): number[] => [
  ...new Set(ids?.filter((id): id is number => typeof id === 'number' && id > 0))
]
