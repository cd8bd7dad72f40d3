import { families } from './families'
import { showCatalogue } from './showCatalogue'

showCatalogue(families)
