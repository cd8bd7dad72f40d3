import type { Agent } from '../data/types'

/** Some of Malaysia's packages exclude the Klang Valley. */
export const stateGroupOf = ({ country, package: { code } }: Agent): 'NKV' | 'All' =>
  country === 'my' && code === 'STANDARD' ? 'NKV' : 'All'
