/*
 * Maps the same tokens as the other themes to colours with strong contrast. A few dark constants
 * serve as fill, text, border and icon colours alike, so primary and tertiary variants of a state
 * often coincide: both error texts are the same red. Differences between such variants can't carry
 * meaning in this theme. `surface` and `fill.neutral.secondary` are both white, so a border is
 * needed to tell them apart.
 */
import type { BaseColors } from '../tokens/BaseColors'
import { Palette } from '../tokens/Palette'

/**
 * Only these three are palette scales. Gold is used in light shades as well, because
 * `text.brand.gold` is shown on the black `fill.active.tertiary`.
 */
const { gray, purple, gold } = Palette
const black = '#000000'
const white = '#FFFFFF'
/**
 * Used for inactive texts and icons and for the gray of charts. Even inactive text stays readable,
 * with a contrast of about 7.8:1 on white.
 */
const quiet = '#4D5359'
/**
 * From here on, the names hold single colours, not scales as in `DarkColors`. An expression such
 * as `red[30]` copied from there would index into the string and yield undefined. The five colours
 * have a contrast of more than 9:1 with white, so they work both as text on white and as fills
 * under white text. Some are inserted below by shorthand, where the constant's name is also the
 * token's key, so renaming one changes the object's shape.
 */
const red = '#8F0000'
const green = '#00502C'
const orange = '#7A2700'
const blue = '#003A8C'
const teal = '#004F51'

/** Black on white, with an outline around every control. */
export const HighContrastColors: typeof BaseColors = {
  surface: white,
  fill: {
    overlay: 'rgba(0,0,0,0.80)',
    active: { primary: red, secondary: '#FFF5F5', tertiary: black },
    inactive: { primary: '#F2F4F7', secondary: '#F2F4F7', tertiary: gray[20] },
    neutral: { primary: '#F2F4F7', secondary: white, tertiary: '#E1E5EA', quaternary: black },
    static: { primary: white, secondary: black },
    hover: {
      primary: 'rgba(0,0,0,0.12)',
      secondary: 'rgba(0,0,0,0.07)',
      primaryBlack: 'rgba(0,0,0,0.24)',
      secondaryBlack: 'rgba(0,0,0,0.12)'
    },
    pressed: { primary: '#DDE1E7' },
    error: { primary: red, secondary: '#FFF5F5' },
    success: { primary: green, secondary: '#EFFFF8' },
    warning: { primary: orange, secondary: '#FFF6F0' },
    brand: { blue, green, lightteal: '#E6F7F7', purple: purple[70], red, teal },
    charts: {
      blue,
      lightblue: '#4F7FC9',
      lighterblue: '#B9CDF0',
      gold: gold[60],
      lightgold: gold[40],
      lightergold: gold[20],
      gray: quiet,
      lightgray: gray[40],
      lightergray: gray[20],
      orange,
      lightorange: '#CC5A20',
      lighterorange: '#FFC2A3',
      purple: purple[70],
      lightpurple: '#A04BE0',
      lighterpurple: purple[20]
    },
    transparency: {
      primary: 'rgba(0,0,0,0.12)',
      secondary: 'rgba(255,255,255,0.24)',
      primaryBlack: 'rgba(0,0,0,0.24)',
      secondaryBlack: 'rgba(0,0,0,0.12)',
      primaryWhite: 'rgba(255,255,255,0.24)',
      secondaryWhite: 'rgba(255,255,255,0.12)'
    }
  },
  text: {
    active: { primary: black, secondary: gray[70], tertiary: white },
    inactive: { primary: quiet, secondary: quiet, tertiary: quiet },
    neutral: { primary: gray[70] },
    static: { primary: white, secondary: black },
    focus: { primary: blue },
    error: { primary: red, secondary: white, tertiary: red },
    success: { primary: green, secondary: white, tertiary: green },
    warning: { primary: orange, tertiary: orange },
    brand: { gold: gold[30], teal }
  },
  border: {
    active: { primary: gray[50], secondary: gray[40], tertiary: black, quaternary: black },
    inactive: { primary: gray[40], secondary: gray[40], tertiary: gray[40] },
    neutral: { primary: black, secondary: gray[50] },
    static: { primary: white, secondary: black },
    pressed: { primary: black },
    focus: { primary: blue },
    error: { primary: red, tertiary: red },
    success: { primary: green, tertiary: green },
    warning: { primary: orange, tertiary: orange },
    brand: { blue, orange, red, teal }
  },
  icon: {
    active: { primary: black, secondary: gray[60], tertiary: white },
    inactive: { primary: quiet, secondary: quiet, tertiary: quiet },
    neutral: { primary: gray[60] },
    static: { primary: white, secondary: black },
    error: { primary: red, tertiary: red },
    success: { primary: green, tertiary: green },
    warning: { primary: orange, tertiary: orange },
    brand: { gold: gold[30], green, red, sbo: '#083F86', teal }
  }
}
