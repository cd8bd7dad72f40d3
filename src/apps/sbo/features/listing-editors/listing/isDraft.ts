import { referenceData } from '../../../base/codes/referenceData'
import type { EditedListing } from './EditedListing'

const { draft } = referenceData.statusCodes

/** Also true of a new one. Only drafts can become listings of another type. */
export const isDraft = (listing?: Pick<EditedListing, 'status'>): boolean => (listing?.status?.code ?? draft) === draft
