export { SearchField } from '../shared-features/SearchField'
