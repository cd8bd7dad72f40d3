/*
 * Defines a partial theme that is meant to be merged over a full one, not used by itself. The
 * colours are listed by hand and only where they differ, so a token left out keeps the value of
 * the theme beneath. The typography is computed instead: the whole base scale is walked and each
 * style is rebuilt in another font with its size and line height kept.
 */
import { BaseTypography } from '../tokens/BaseTypography'
import { createTextStyle, type TypeStyle } from '../tokens/createTextStyle'
import type { DeepPartial } from './mergeDeep'
import type { Theme } from './Theme'

/**
 * The weight ends up in the name of the font: createTextStyle turns this family and weight 600
 * into Mulish-SemiBold.
 */
export const SEMBRIO_FONT_FAMILY = 'Mulish'
export const SEMBRIO_FONT_WEIGHTS = { regular: '400', semiBold: '600' }

const blue = { strong: '#0C59BC', deep: '#083F86', tint: '#EAF2FC' }
const ink = '#17212F'

/**
 * Recursive because the base scale nests its styles in groups, as in label/m.
 */
type TypeTree = { [name: string]: TypeStyle | TypeTree }

/** Changes the font of the base type scale to Sembrio's. */
const inMulish = (tree: TypeTree): TypeTree =>
  Object.fromEntries(
    Object.entries(tree).map(([name, style]) => {
      // A node with a numeric fontSize is a style, and anything else is a group to walk in turn.
      // Without this test a group would reach the code below with no fontFamily to read the weight
      // from.
      if (typeof style.fontSize !== 'number') return [name, inMulish(style as TypeTree)]
      // The line height is held in points but createTextStyle takes a ratio, so it is divided by
      // the size: 24 / 16 gives 1.5. The style has no field for its weight, so this is read from
      // the name of the font.
      const { fontFamily, fontSize, lineHeight } = style as TypeStyle
      return [
        name,
        createTextStyle({
          family: SEMBRIO_FONT_FAMILY,
          weight: fontFamily.includes('SemiBold') ? SEMBRIO_FONT_WEIGHTS.semiBold : SEMBRIO_FONT_WEIGHTS.regular,
          size: fontSize,
          lineHeightPercent: lineHeight / fontSize,
          letterSpacingPercent: 0
        })
      ]
    })
  )

/**
 * Sembrio's changes to the base theme: blue instead of red, rounded corners instead of pills, and Mulish as the font.
 */
export const SembrioTheme: DeepPartial<Theme> = {
  colors: {
    fill: {
      active: { primary: blue.strong, secondary: blue.tint, tertiary: ink },
      neutral: { primary: '#F1F4F8', tertiary: '#DDE3EC', quaternary: ink },
      inactive: { primary: '#F1F4F8', secondary: '#F1F4F8' },
      static: { secondary: ink },
      pressed: { primary: '#E4E9F1' }
    },
    text: {
      active: { primary: ink, secondary: '#4A5565' },
      inactive: { primary: '#616C7C', secondary: '#616C7C', tertiary: '#616C7C' },
      neutral: { primary: '#4F5D73' },
      static: { secondary: ink },
      focus: { primary: blue.strong }
    },
    border: {
      active: { primary: '#C3CCD9', secondary: '#E1E6EE', tertiary: ink, quaternary: blue.deep },
      inactive: { primary: '#DDE3EC', secondary: '#DDE3EC', tertiary: '#DDE3EC' },
      static: { secondary: ink },
      focus: { primary: blue.strong }
    },
    icon: {
      active: { primary: ink, secondary: '#586477' },
      inactive: { primary: '#758194', secondary: '#758194', tertiary: '#758194' },
      static: { secondary: ink }
    }
  },
  typography: inMulish(BaseTypography) as Theme['typography'],
  buttons: { borderRadius: 'small-medium' },
  chips: { borderRadius: 'small' },
  forms: { borderRadius: 'small-medium' },
  card: { borderRadius: 'small-medium' },
  selectionTile: { borderRadius: 'small-medium' }
}
