import { service } from '../service'

export const projects = service()
