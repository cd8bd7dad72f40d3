import { actions } from './en/actions'
import { availability } from './en/availability'
import { card } from './en/card'
import { filters } from './en/filters'
import { list } from './en/list'

/** A file for each room. */
export const en = { ...actions, ...availability, ...card, ...filters, ...list }
