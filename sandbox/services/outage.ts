import { openService } from '../service'

export const outage = openService()
