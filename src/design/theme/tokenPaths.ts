/*
 * Derives the valid token paths from the token objects, so a path to a missing token fails to
 * compile and a new token needs no change here.
 */
import type { BaseBreakpoints } from '../tokens/BaseBreakpoints'
import type { BaseColors } from '../tokens/BaseColors'
import type { BaseElevation, Shadow } from '../tokens/BaseElevation'
import type { BaseGradients } from '../tokens/BaseGradients'
import type { BaseSpacing } from '../tokens/BaseSpacing'
import type { BaseTypography } from '../tokens/BaseTypography'
import type { TypeStyle } from '../tokens/createTextStyle'

/**
 * Joins nested keys with slashes until it meets a Leaf: { fill: { active: string } } gives
 * 'fill/active'. Leaf keeps it from going on into the fields of a style or shadow. The index at
 * the end turns the mapped type into a union of its values.
 */
type Paths<Tree, Leaf> = {
  [K in keyof Tree & string]: Tree[K] extends Leaf ? K : `${K}/${Paths<Tree[K], Leaf>}`
}[keyof Tree & string]

export type ColorToken = Paths<typeof BaseColors, string>
export type TypographyToken = Paths<typeof BaseTypography, TypeStyle>
export type ElevationToken = Paths<typeof BaseElevation, Shadow>
export type GradientToken = Paths<typeof BaseGradients, string[]>
export type SpacingToken = keyof typeof BaseSpacing
export type BreakpointToken = keyof typeof BaseBreakpoints
export type { RadiusToken } from './componentRadii'
