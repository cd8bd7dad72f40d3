import { adProducts } from '../th/adProducts'
import type { en } from './en'

export const th: typeof en = { ...adProducts }
