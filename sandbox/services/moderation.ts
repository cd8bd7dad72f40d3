import { service } from '../service'

export const moderation = service()
