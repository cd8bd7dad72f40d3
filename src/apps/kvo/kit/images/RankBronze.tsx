import { rankMedal } from './rankMedal'

/** Medal for a listing with a low search rank. */
export const RankBronze = rankMedal(
  ['#DCA16A', '#C38144', '#F0B57F', '#CF945D', '#F7BA82', '#C38144', '#E6A66C', '#FFD5AE'],
  0.36
)
