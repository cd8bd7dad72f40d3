import { service } from '../service'

export const marketWatch = service()
