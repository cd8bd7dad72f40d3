import { service } from '../service'

export const aiService = service()
