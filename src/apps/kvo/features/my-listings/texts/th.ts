import { actions } from './th/actions'
import { card } from './th/card'
import { filters } from './th/filters'
import { list } from './th/list'

/** A file for each room. */
export const th = { ...actions, ...card, ...filters, ...list }
