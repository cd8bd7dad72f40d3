import { Colors } from './Colors'

const light = {
  // Same red as in the design system. It has enough contrast with white for small texts.
  primary: Colors.red,
  white: Colors.white,
  black: Colors.black,

  background: Colors.lighterGray,
  surface: Colors.white,
  sunken: Colors.concrete,
  border: Colors.mercury,

  textPrimary: Colors.mineShaft,
  textSecondary: Colors.corduroy,
  textThird: Colors.shuttleGray,
  textDisable: Colors.silverChalice,
  link: Colors.red,

  indicator: Colors.red,
  success: Colors.emeraldGreen,
  successSurface: Colors.greenLightest,
  warning: Colors.orangeDark,
  warningSurface: Colors.seashellPeach,
  error: Colors.red,
  errorSurface: Colors.fairPink,
  info: Colors.teal,
  infoSurface: Colors.bubbles,

  bgProgress: Colors.teal,
  bgProgressContent: Colors.concrete,
  placeholderBackground: Colors.bgPlaceholder,
  placeholderForeground: Colors.bgForePlaceholder,
  iosButtonHighlightLight: Colors.iosButtonHighlightLight,
  iosButtonHighlightDark: Colors.iosButtonHighlightDark
}

/** Theme colours by purpose. */
export type ThemeColors = Record<keyof typeof light, string>

export const lightColors: ThemeColors = light

export const darkColors: ThemeColors = {
  ...light,
  background: Colors.codGray,
  surface: Colors.deepdark,
  sunken: Colors.tundora,
  border: Colors.emperor,
  textPrimary: Colors.white,
  textSecondary: Colors.silver,
  textThird: Colors.dustyGray,
  textDisable: Colors.gray,
  link: Colors.tangerine,
  indicator: Colors.white,
  success: Colors.greenlight,
  successSurface: Colors.tundora,
  warning: Colors.atomicTangerine,
  warningSurface: Colors.tundora,
  error: Colors.tangerine,
  errorSurface: Colors.tundora,
  info: Colors.java,
  infoSurface: Colors.tundora,
  bgProgress: Colors.java,
  bgProgressContent: Colors.emperor,
  placeholderBackground: Colors.tundora,
  placeholderForeground: Colors.emperor
}
