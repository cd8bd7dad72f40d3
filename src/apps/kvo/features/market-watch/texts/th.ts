import { create } from './th/create'
import { list } from './th/list'
import { updates } from './th/updates'

/** Texts of market watch, with one file per subfolder. */
export const th = {
  ...create,
  ...list,
  ...updates
}
