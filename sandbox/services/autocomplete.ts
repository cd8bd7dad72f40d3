import { service } from '../service'

export const autocomplete = service()
