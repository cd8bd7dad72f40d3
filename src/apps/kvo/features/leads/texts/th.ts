import { download } from './th/download'
import { filter } from './th/filter'
import { list } from './th/list'
import { model } from './th/model'
import { search } from './th/search'

/** Texts of the leads feature, with one file per subfolder. */
export const th = {
  ...download,
  ...filter,
  ...list,
  ...model,
  ...search
}
