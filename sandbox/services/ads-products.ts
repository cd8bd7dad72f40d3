import { service } from '../service'

export const adsProducts = service()
