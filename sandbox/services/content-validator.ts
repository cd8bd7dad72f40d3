import { service } from '../service'

export const contentValidator = service()
