import { download } from './en/download'
import { filter } from './en/filter'
import { list } from './en/list'
import { model } from './en/model'
import { search } from './en/search'

/** Texts of the leads feature, with one file per subfolder. */
export const en = {
  ...download,
  ...filter,
  ...list,
  ...model,
  ...search
} as const
