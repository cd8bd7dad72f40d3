import { Colors } from './Colors'
import { Platform } from './Platform'
import { firstSections } from './sections/first'
import type { signedInSections } from './signedInSections'
import { darkColors, lightColors, type ThemeColors } from './ThemeColors'
import { darkTextStyles, lightTextStyles } from './textStyles'

/** Looks by name, each made of the colours of a theme. */
export type ThemeSections = Record<string, (colors: ThemeColors) => unknown>

/** What looks are once they are made; a feature extends `Theme` by that of its own. */
export type Made<S extends ThemeSections> = { [K in keyof S]: ReturnType<S[K]> }
type TextStyles = typeof lightTextStyles

/** Features add the looks that they bring along. */
export interface Theme extends Made<typeof firstSections>, Made<typeof signedInSections> {
  colors: ThemeColors
  /** The text styles of `Platform` in the colours of this theme. */
  typography: TextStyles
  indicatorColor: string
  backgroundGradient: [string, string, ...string[]]
  loginStatusBarColor: string
  transparentHeaderColor: string
  headerHeight: number
}

/** A section is made when a screen first asks for it: most screens need few of them. */
function addTo(theme: object, colors: ThemeColors, sections: ThemeSections) {
  for (const [name, make] of Object.entries(sections)) {
    let made: unknown
    Object.defineProperty(theme, name, {
      configurable: true,
      enumerable: true,
      get() {
        made ??= make(colors)
        return made
      }
    })
  }
}

function createTheme(colors: ThemeColors, typography: () => TextStyles): Theme {
  const theme = {
    colors,
    indicatorColor: colors.indicator,
    // From the bottom up, so that the top goes on from the status bar.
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

/** Adds looks that come with later parts of the app. */
export function addLooks(sections: ThemeSections): void {
  addTo(DefaultTheme, lightColors, sections)
  addTo(DarkTheme, darkColors, sections)
}
