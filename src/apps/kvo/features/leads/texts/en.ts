import { download } from './en/download'
import { filter } from './en/filter'
import { list } from './en/list'
import { model } from './en/model'
import { search } from './en/search'

/** One file per subfolder. */
export const en = {
  ...download,
  ...filter,
  ...list,
  ...model,
  ...search
} as const
