import { actions } from './en/actions'
import { availability } from './en/availability'
import { bulkRepost } from './en/bulkRepost'
import { card } from './en/card'
import { filters } from './en/filters'
import { list } from './en/list'
import { rank } from './en/rank'
import { selection } from './en/selection'

/** A file for each room. */
export const en = { ...actions, ...availability, ...bulkRepost, ...card, ...filters, ...list, ...rank, ...selection }
