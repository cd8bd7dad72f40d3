import { agents } from './en/agents'
import { alerts } from './en/alerts'
import { create } from './en/create'
import { filters } from './en/filters'
import { list } from './en/list'
import { updates } from './en/updates'

/** Texts of market watch, with one file per subfolder. */
export const en = {
  ...agents,
  ...alerts,
  ...create,
  ...filters,
  ...list,
  ...updates
} as const
