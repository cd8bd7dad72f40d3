import { service } from '../service'

export const aiVideo = service()
