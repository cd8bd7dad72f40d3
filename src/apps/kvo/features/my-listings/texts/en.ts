import { actions } from './en/actions'
import { aiVideo } from './en/aiVideo'
import { autoRepost } from './en/autoRepost'
import { availability } from './en/availability'
import { bulkRepost } from './en/bulkRepost'
import { card } from './en/card'
import { filters } from './en/filters'
import { list } from './en/list'
import { rank } from './en/rank'
import { selection } from './en/selection'
import { verification } from './en/verification'

export const en = {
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
} as const
