import { Colors } from './Colors'
import { Platform } from './Platform'
import { accountSections } from './sections/account'
import { adProductSections } from './sections/adProducts'
import { controlSections } from './sections/controls'
import { dashboardSections } from './sections/dashboard'
import { feedbackSections } from './sections/feedback'
import { frameSections } from './sections/frames'
import { listingSections } from './sections/listings'
import { darkColors, lightColors, type ThemeColors } from './ThemeColors'
import { darkTextStyles, lightTextStyles } from './textStyles'

const sections = {
  ...controlSections,
  ...frameSections,
  ...feedbackSections,
  ...accountSections,
  ...listingSections,
  ...adProductSections,
  ...dashboardSections
}

type Sections = { [K in keyof typeof sections]: ReturnType<(typeof sections)[K]> }
type TextStyles = typeof lightTextStyles

export interface Theme extends Sections {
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
  for (const [name, make] of Object.entries({ ...sections, typography })) {
    let made: unknown
    Object.defineProperty(theme, name, {
      enumerable: true,
      get() {
        made ??= make(colors)
        return made
      }
    })
  }
  return theme as unknown as Theme
}

export const DefaultTheme = createTheme(lightColors, () => lightTextStyles)
export const DarkTheme = createTheme(darkColors, darkTextStyles)
