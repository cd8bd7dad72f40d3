import { adProducts } from './en/adProducts'

export default { ...adProducts }
