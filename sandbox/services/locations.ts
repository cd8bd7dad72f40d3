import { service } from '../service'

export const locations = service()
