import { service } from '../service'

export const prefixSearch = service()
