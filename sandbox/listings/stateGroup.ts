import type { Agent } from '../data/types'

/** Returns "NKV" if the agent's subscription package excludes the Klang Valley, as some in Malaysia do. */
export const stateGroupOf = ({ country, package: { code } }: Agent): 'NKV' | 'All' =>
  country === 'my' && code === 'STANDARD' ? 'NKV' : 'All'
