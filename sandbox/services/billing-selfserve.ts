import { service } from '../service'

export const billingSelfserve = service()
