/** Groups of states that can be excluded from a search. */
export const ExcludeStateGroup = {
  /** The Klang Valley. */
  Kv: 'kv'
} as const
export type ExcludeStateGroup = (typeof ExcludeStateGroup)[keyof typeof ExcludeStateGroup]
