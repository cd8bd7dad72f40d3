import { service } from '../service'

export const quarlo = service()
