/*
 * Maps the colour tokens to their dark values, taken partly from the shared palette and partly
 * from literals. The `typeof BaseColors` annotation ties the object to the shape of the base
 * theme: a missing or additional token is a compile error, so a token has to be added to the
 * themes together. `BaseColors` is imported as a type only and supplies no fallback values. Fills
 * and texts have to be changed as pairs: `fill.success.secondary` (#0C2E20) carries
 * `text.success.tertiary` (#86E8B8) at a contrast of about 10:1.
 */
import type { BaseColors } from '../tokens/BaseColors'
import { Palette } from '../tokens/Palette'

/**
 * The names are scales indexed by shade, read once when the module loads. Token names don't always
 * tell which scale is used: `hover.primaryBlack` and `hover.secondaryBlack` take
 * `transparent.white`, which lightens a dark surface, while the entries ending in Black under
 * `transparency` do take `transparent.black`. Chart shades run towards the dark background, so
 * `lighterblue` (#26376A) is darker than `lightblue` (#3C5BAE).
 */
const { gray, red, purple, orange, blue, green, gold, transparent } = Palette
/**
 * Shared by the primary text, the primary icon and the tertiary border, which therefore change
 * together. Text on strong fills uses `gray[0]` instead.
 */
const ink = '#F4F6F8'

/**
 * Colours of the dark theme. Raised surfaces are lighter than the background. Strong fills keep white text, while tints
 * are dark with pale text.
 */
export const DarkColors: typeof BaseColors = {
  surface: gray[90],
  fill: {
    overlay: 'rgba(0,0,0,0.72)',
    active: { primary: '#CE1515', secondary: '#35181A', tertiary: '#4A5157' },
    inactive: { primary: gray[70], secondary: gray[70], tertiary: gray[60] },
    neutral: { primary: gray[70], secondary: gray[80], tertiary: '#34383C', quaternary: gray[60] },
    static: { primary: gray[0], secondary: gray[90] },
    hover: {
      primary: 'rgba(255,255,255,0.12)',
      secondary: transparent.white[10],
      primaryBlack: transparent.white[20],
      secondaryBlack: transparent.white[10]
    },
    pressed: { primary: '#34383C' },
    error: { primary: '#CE1515', secondary: '#3B1416' },
    success: { primary: green[60], secondary: '#0C2E20' },
    warning: { primary: orange[50], secondary: '#3A1D0E' },
    brand: {
      blue: blue[60],
      green: green[60],
      lightteal: '#0F3536',
      purple: purple[60],
      red: '#CE1515',
      teal: '#00777A'
    },
    charts: {
      blue: blue[30],
      lightblue: '#3C5BAE',
      lighterblue: '#26376A',
      gold: gold[30],
      lightgold: gold[50],
      lightergold: gold[70],
      gray: gray[30],
      lightgray: gray[50],
      lightergray: gray[60],
      orange: orange[30],
      lightorange: '#A8481B',
      lighterorange: orange[70],
      purple: purple[30],
      lightpurple: '#8743BD',
      lighterpurple: '#4A2170'
    },
    transparency: {
      primary: transparent.white[10],
      secondary: 'rgba(0,0,0,0.50)',
      primaryBlack: transparent.black[20],
      secondaryBlack: transparent.black[10],
      primaryWhite: transparent.white[20],
      secondaryWhite: transparent.white[10]
    }
  },
  text: {
    active: { primary: ink, secondary: gray[20], tertiary: gray[0] },
    inactive: { primary: '#98A1A9', secondary: '#98A1A9', tertiary: '#98A1A9' },
    neutral: { primary: gray[30] },
    static: { primary: gray[0], secondary: gray[90] },
    focus: { primary: blue[20] },
    error: { primary: red[30], secondary: gray[0], tertiary: red[20] },
    success: { primary: '#3DD68C', secondary: '#0C2E20', tertiary: '#86E8B8' },
    warning: { primary: orange[30], tertiary: orange[20] },
    brand: { gold: '#FFC65C', teal: '#5CD6D8' }
  },
  border: {
    active: { primary: gray[60], secondary: gray[70], tertiary: ink, quaternary: '#E64545' },
    inactive: { primary: gray[60], secondary: gray[60], tertiary: gray[60] },
    neutral: { primary: gray[40], secondary: gray[60] },
    static: { primary: gray[0], secondary: gray[90] },
    pressed: { primary: gray[30] },
    focus: { primary: blue[30] },
    error: { primary: red[40], tertiary: red[30] },
    success: { primary: '#1FA968', tertiary: '#3DD68C' },
    warning: { primary: orange[40], tertiary: orange[30] },
    brand: { blue: blue[30], orange: orange[40], red: red[40], teal: '#2FA9AC' }
  },
  icon: {
    active: { primary: ink, secondary: gray[30], tertiary: gray[0] },
    inactive: { primary: '#838D96', secondary: '#838D96', tertiary: '#838D96' },
    neutral: { primary: '#8B959E' },
    static: { primary: gray[0], secondary: gray[90] },
    error: { primary: red[30], tertiary: red[20] },
    success: { primary: '#3DD68C', tertiary: '#86E8B8' },
    warning: { primary: orange[30], tertiary: orange[20] },
    brand: { gold: '#FFC65C', green: '#3DD68C', red: red[40], sbo: '#86B7F5', teal: '#5CD6D8' }
  }
}
