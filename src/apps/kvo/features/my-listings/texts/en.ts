import { actions } from './en/actions'
import { card } from './en/card'
import { filters } from './en/filters'
import { list } from './en/list'

/** A file for each room. */
export const en = { ...actions, ...card, ...filters, ...list }
