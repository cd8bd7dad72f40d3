import { service } from '../service'

export const listingFeedback = service()
