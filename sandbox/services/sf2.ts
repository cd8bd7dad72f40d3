import { service } from '../service'

export const sf2 = service()
