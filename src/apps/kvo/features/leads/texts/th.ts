import { download } from './th/download'
import { filter } from './th/filter'
import { list } from './th/list'
import { model } from './th/model'
import { search } from './th/search'

/** A file for each room. */
export const th = {
  ...download,
  ...filter,
  ...list,
  ...model,
  ...search
}
