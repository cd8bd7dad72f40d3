import { service } from '../service'

export const experimentAgent = service()
