import { service } from '../service'

export const autoRepost = service()
