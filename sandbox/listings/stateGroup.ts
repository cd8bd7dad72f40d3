import type { Agent } from '../data/types'

/** Malaysia also sells packages that leave out the Klang Valley. */
export const stateGroupOf = ({ country, package: { code } }: Agent): 'NKV' | 'All' =>
  country === 'my' && code === 'STANDARD' ? 'NKV' : 'All'
