import { localize } from '../../../base/formats/localize'
import type { EditedListing } from './EditedListing'

/** Returns a listing's description in English and Malay, in the format of the listing editors. */
export const descriptionOf = ({ description }: Pick<EditedListing, 'description'>) => ({
  en_GB: localize(description),
  ms_MY: (typeof description === 'object' && description?.ms_MY) || null
})
