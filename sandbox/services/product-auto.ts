import { service } from '../service'

export const productAuto = service()
