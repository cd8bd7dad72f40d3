import { service } from '../service'

export const projectDetails = service()
