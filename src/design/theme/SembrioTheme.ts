import type { DeepPartial } from './mergeDeep'
import type { Theme } from './Theme'

export const SEMBRIO_FONT_FAMILY = 'Mulish'
export const SEMBRIO_FONT_WEIGHTS = { regular: '400', semiBold: '600' }

export const SembrioTheme: DeepPartial<Theme> = {}
