import { service } from '../service'

export const postalCodes = service()
