import { BaseColors } from '../tokens/BaseColors'

export const DarkColors: typeof BaseColors = BaseColors
