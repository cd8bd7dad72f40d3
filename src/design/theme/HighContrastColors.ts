import { BaseColors } from '../tokens/BaseColors'

export const HighContrastColors: typeof BaseColors = BaseColors
