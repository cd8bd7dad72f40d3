import { service } from '../service'

export const variablePricing = service()
