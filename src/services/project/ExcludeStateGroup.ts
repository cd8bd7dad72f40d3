/** Groups of Malaysian states that a search can exclude. */
export const ExcludeStateGroup = {
  /** The Klang Valley, the region around Kuala Lumpur. */
  Kv: 'kv'
} as const
export type ExcludeStateGroup = (typeof ExcludeStateGroup)[keyof typeof ExcludeStateGroup]
