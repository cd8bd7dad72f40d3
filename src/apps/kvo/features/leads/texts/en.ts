import { download } from './en/download'
import { filter } from './en/filter'
import { list } from './en/list'
import { model } from './en/model'
import { search } from './en/search'

/** A file for each room. */
export const en = {
  ...download,
  ...filter,
  ...list,
  ...model,
  ...search
} as const
