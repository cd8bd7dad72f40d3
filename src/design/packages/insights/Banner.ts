export { Banner } from '../shared-features/Banner'
