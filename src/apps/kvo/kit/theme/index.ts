export { Colors } from './Colors'
export { Platform } from './Platform'
export { ThemeContext, ThemeProvider, useTheme } from './ThemeProvider'
