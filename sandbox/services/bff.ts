import { service } from '../service'

export const bff = service()
