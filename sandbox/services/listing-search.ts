import { service } from '../service'

export const listingSearch = service()
