import { adProducts } from './th/adProducts'

export default { ...adProducts }
