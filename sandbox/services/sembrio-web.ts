import { openService } from '../service'

export const sembrioWeb = openService()
