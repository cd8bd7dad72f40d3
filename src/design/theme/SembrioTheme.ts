import { BaseTypography } from '../tokens/BaseTypography'
import { createTextStyle, type TypeStyle } from '../tokens/createTextStyle'
import type { DeepPartial } from './mergeDeep'
import type { Theme } from './Theme'

export const SEMBRIO_FONT_FAMILY = 'Mulish'
export const SEMBRIO_FONT_WEIGHTS = { regular: '400', semiBold: '600' }

const indigo = { strong: '#4338CA', deep: '#2F2791', tint: '#EFEEFC' }
const ink = '#15132B'

type TypeTree = { [name: string]: TypeStyle | TypeTree }

/** The base type scale in the brand's own family. */
const inMulish = (tree: TypeTree): TypeTree =>
  Object.fromEntries(
    Object.entries(tree).map(([name, style]) => {
      if (typeof style.fontSize !== 'number') return [name, inMulish(style as TypeTree)]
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

/** What the Sembrio brand changes in the base theme: indigo for red, softer squares for pills, Mulish for type. */
export const SembrioTheme: DeepPartial<Theme> = {
  colors: {
    fill: {
      active: { primary: indigo.strong, secondary: indigo.tint, tertiary: ink },
      neutral: { primary: '#F3F2F9', tertiary: '#E2E0EF', quaternary: ink },
      inactive: { primary: '#F3F2F9', secondary: '#F3F2F9' },
      static: { secondary: ink },
      pressed: { primary: '#E8E6F3' }
    },
    text: {
      active: { primary: ink, secondary: '#4D4A66' },
      inactive: { primary: '#6A6785', secondary: '#6A6785', tertiary: '#6A6785' },
      neutral: { primary: '#57547A' },
      static: { secondary: ink },
      focus: { primary: indigo.strong }
    },
    border: {
      active: { primary: '#C9C6DD', secondary: '#E5E3F0', tertiary: ink, quaternary: indigo.deep },
      inactive: { primary: '#E2E0EF', secondary: '#E2E0EF', tertiary: '#E2E0EF' },
      static: { secondary: ink },
      focus: { primary: indigo.strong }
    },
    icon: {
      active: { primary: ink, secondary: '#5F5C7A' },
      inactive: { primary: '#7D7A96', secondary: '#7D7A96', tertiary: '#7D7A96' },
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
