import { agents } from './th/agents'
import { alerts } from './th/alerts'
import { create } from './th/create'
import { filters } from './th/filters'
import { list } from './th/list'
import { updates } from './th/updates'

/** Texts of market watch, with one file per subfolder. */
export const th = {
  ...agents,
  ...alerts,
  ...create,
  ...filters,
  ...list,
  ...updates
}
