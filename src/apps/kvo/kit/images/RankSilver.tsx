import { rankMedal } from './rankMedal'

/** Medal for a listing with a high search rank in its district. */
export const RankSilver = rankMedal([
  '#BCCCD2',
  '#81A5B0',
  '#D0DEE3',
  '#A2B9C1',
  '#C7D4D8',
  '#81A5B0',
  '#B5C3C8',
  '#D9EAEF'
])
