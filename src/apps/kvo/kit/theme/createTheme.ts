import { Colors } from './Colors'
import { Platform } from './Platform'
import { firstSections } from './sections/first'
import type { signedInSections } from './signedInSections'
import { darkColors, lightColors, type ThemeColors } from './ThemeColors'
import { darkTextStyles, lightTextStyles } from './textStyles'

/** Functions that create styles from the theme's colours, by the name of the section. */
export type ThemeSections = Record<string, (colors: ThemeColors) => unknown>

/** Styles that theme sections create, by the name of the section. */
export type CreatedStyles<S extends ThemeSections> = { [K in keyof S]: ReturnType<S[K]> }
type TextStyles = typeof lightTextStyles

/** Features extend this interface with the styles of their own sections. */
export interface Theme extends CreatedStyles<typeof firstSections>, CreatedStyles<typeof signedInSections> {
  colors: ThemeColors
  /** The text styles that all screens share, in this theme's colours. */
  typography: TextStyles
  indicatorColor: string
  backgroundGradient: [string, string, ...string[]]
  loginStatusBarColor: string
  transparentHeaderColor: string
  headerHeight: number
}

/** Creates each section only when a screen first reads it, because most screens need few of them. */
function addTo(theme: object, colors: ThemeColors, sections: ThemeSections) {
  for (const [name, createSection] of Object.entries(sections)) {
    let created: unknown
    Object.defineProperty(theme, name, {
      configurable: true,
      enumerable: true,
      get() {
        created ??= createSection(colors)
        return created
      }
    })
  }
}

function createTheme(colors: ThemeColors, typography: () => TextStyles): Theme {
  const theme = {
    colors,
    indicatorColor: colors.indicator,
    // Colours from bottom to top. The top matches the status bar.
    backgroundGradient: [Colors.primaryDark, Colors.red],
    loginStatusBarColor: Colors.red,
    transparentHeaderColor: Colors.white,
    headerHeight: Platform.headerHeight
  }
  addTo(theme, colors, { ...firstSections, typography })
  return theme as unknown as Theme
}

export const DefaultTheme = createTheme(lightColors, () => lightTextStyles)
export const DarkTheme = createTheme(darkColors, darkTextStyles)

/** Adds the theme sections of code that loads later, such as features. */
export function addThemeSections(sections: ThemeSections): void {
  addTo(DefaultTheme, lightColors, sections)
  addTo(DarkTheme, darkColors, sections)
}
