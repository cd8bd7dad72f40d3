import { actions } from './th/actions'
import { availability } from './th/availability'
import { card } from './th/card'
import { filters } from './th/filters'
import { list } from './th/list'

/** A file for each room. */
export const th = { ...actions, ...availability, ...card, ...filters, ...list }
