import { referenceData } from '../../../base/codes/referenceData'
import type { EditedListing } from './EditedListing'

const { draft } = referenceData.statusCodes

/** Returns whether the listing is new or a draft. The property type of all other listings can't be changed. */
export const isDraft = (listing?: Pick<EditedListing, 'status'>): boolean => (listing?.status?.code ?? draft) === draft
