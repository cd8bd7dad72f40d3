import { service } from '../service'

export const leadManagement = service()
