import { actions } from './th/actions'
import { aiVideo } from './th/aiVideo'
import { autoRepost } from './th/autoRepost'
import { availability } from './th/availability'
import { bulkRepost } from './th/bulkRepost'
import { card } from './th/card'
import { filters } from './th/filters'
import { list } from './th/list'
import { rank } from './th/rank'
import { selection } from './th/selection'
import { verification } from './th/verification'

export const th = {
  ...actions,
  ...aiVideo,
  ...verification,
  ...autoRepost,
  ...availability,
  ...bulkRepost,
  ...card,
  ...filters,
  ...list,
  ...rank,
  ...selection
}
