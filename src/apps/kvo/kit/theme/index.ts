export { Colors } from './Colors'
export { Platform } from './Platform'
export { ThemeProvider, useTheme } from './ThemeProvider'
