/*
 * Puts the token sets together into the base theme and derives two variants that differ from it
 * only in colours. The theme type is inferred from the base object, so a group added there becomes
 * part of every theme.
 */
import { BaseBorderRadii } from '../tokens/BaseBorderRadii'
import { BaseBreakpoints } from '../tokens/BaseBreakpoints'
import { BaseColors } from '../tokens/BaseColors'
import { BaseElevation } from '../tokens/BaseElevation'
import { BaseGradients } from '../tokens/BaseGradients'
import { BaseSpacing } from '../tokens/BaseSpacing'
import { BaseTypography } from '../tokens/BaseTypography'
import { ComponentRadii, type ListingCreationRadii } from './componentRadii'
import { DarkColors } from './DarkColors'
import { HighContrastColors } from './HighContrastColors'

export const BaseTheme = {
  colors: BaseColors,
  gradients: BaseGradients,
  typography: BaseTypography,
  dimension: { spacing: BaseSpacing, breakpoint: BaseBreakpoints },
  shape: { borderRadius: BaseBorderRadii },
  elevation: BaseElevation,
  ...ComponentRadii
}

/**
 * The radii of listing creation are optional, so code that reads them must allow for undefined.
 */
export type Theme = typeof BaseTheme & Partial<typeof ListingCreationRadii>

/**
 * The spread is shallow: colors is replaced as a whole, and the other groups stay the same objects
 * as in BaseTheme.
 */
export const DarkTheme: Theme = { ...BaseTheme, colors: DarkColors }
export const HighContrastTheme: Theme = { ...BaseTheme, colors: HighContrastColors }
