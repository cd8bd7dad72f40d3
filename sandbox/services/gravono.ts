import { service } from '../service'

export const gravono = service()
