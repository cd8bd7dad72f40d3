import { marketplacePage } from '../marketplacePage'
import { openService } from '../service'

export const sembrioWeb = openService()

sembrioWeb.get('/:page{.+/\\d+}', marketplacePage)
