import { en as description } from './description/texts/en'
import { en as fields } from './fields/texts/en'
import { en as frame } from './frame/texts/en'
import { en as sections } from './gallery/sections/texts/en'
import { en as uploads } from './gallery/uploads/texts/en'
import { en as location } from './location/texts/en'
import { en as posting } from './posting/texts/en'
import { en as price } from './price/texts/en'
import { en as requests } from './requests/texts/en'
import { en as rules } from './rules/texts/en'
import { en as shared } from './texts/en'

export const en = {
  ...shared,
  ...rules,
  ...fields,
  ...requests,
  ...posting,
  ...frame,
  ...location,
  ...description,
  ...price,
  ...uploads,
  ...sections
}
