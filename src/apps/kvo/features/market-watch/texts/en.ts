import { create } from './en/create'
import { list } from './en/list'
import { updates } from './en/updates'

/** Texts of market watch, with one file per subfolder. */
export const en = {
  ...create,
  ...list,
  ...updates
} as const
