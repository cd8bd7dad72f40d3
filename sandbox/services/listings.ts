import { service } from '../service'

export const listings = service()
