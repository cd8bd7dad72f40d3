import { service } from '../service'

export const media = service()
