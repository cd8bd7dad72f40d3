/** Groups of states that a search can leave out. */
export const ExcludeStateGroup = {
  /** The Klang Valley. */
  Kv: 'kv'
} as const
export type ExcludeStateGroup = (typeof ExcludeStateGroup)[keyof typeof ExcludeStateGroup]
