import { openService } from '../service'

export const geocoding = openService()
