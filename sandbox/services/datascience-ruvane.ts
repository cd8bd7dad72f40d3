import { service } from '../service'

export const datascienceRuvane = service()
