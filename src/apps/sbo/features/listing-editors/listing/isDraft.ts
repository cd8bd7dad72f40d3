import { referenceData } from '../../../base/codes/referenceData'
import type { EditedListing } from './EditedListing'

const { draft } = referenceData.statusCodes

/** Also true for a new listing. Only drafts can change their property type. */
export const isDraft = (listing?: Pick<EditedListing, 'status'>): boolean => (listing?.status?.code ?? draft) === draft
