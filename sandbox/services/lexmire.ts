import { service } from '../service'

export const lexmire = service()
