import { Palette } from './Palette'

const { gray, red, teal, purple, orange, blue, green, gold, transparent } = Palette

/** Colours of the light theme. A path consists of role, state and rank, such as "fill/active/primary". */
export const BaseColors = {
  surface: gray[0],
  fill: {
    overlay: transparent.black[40],
    active: { primary: red[60], secondary: red[10], tertiary: gray[80] },
    inactive: { primary: gray[10], secondary: gray[10], tertiary: gray[20] },
    neutral: { primary: gray[10], secondary: gray[0], tertiary: '#DFE3E8', quaternary: gray[80] },
    static: { primary: gray[0], secondary: gray[90] },
    hover: {
      primary: transparent.black[10],
      secondary: 'rgba(0,0,0,0.04)',
      primaryBlack: transparent.black[20],
      secondaryBlack: transparent.black[10]
    },
    pressed: { primary: '#E6E9EE' },
    error: { primary: red[60], secondary: red[10] },
    success: { primary: green[60], secondary: green[10] },
    warning: { primary: orange[50], secondary: orange[10] },
    brand: {
      blue: blue[60],
      green: green[60],
      lightteal: '#DDF3F3',
      purple: purple[60],
      red: red[60],
      teal: teal[60]
    },
    charts: {
      blue: blue[50],
      lightblue: blue[20],
      lighterblue: blue[10],
      gold: gold[30],
      lightgold: gold[20],
      lightergold: gold[10],
      gray: gray[40],
      lightgray: gray[20],
      lightergray: gray[10],
      orange: orange[40],
      lightorange: orange[20],
      lighterorange: orange[10],
      purple: purple[50],
      lightpurple: purple[20],
      lighterpurple: purple[10]
    },
    transparency: {
      primary: transparent.black[10],
      secondary: transparent.white[20],
      primaryBlack: transparent.black[20],
      secondaryBlack: transparent.black[10],
      primaryWhite: transparent.white[20],
      secondaryWhite: transparent.white[10]
    }
  },
  text: {
    active: { primary: gray[90], secondary: '#4B5157', tertiary: gray[0] },
    inactive: { primary: '#656E77', secondary: '#656E77', tertiary: '#656E77' },
    neutral: { primary: gray[50] },
    static: { primary: gray[0], secondary: gray[90] },
    focus: { primary: blue[60] },
    error: { primary: red[60], secondary: gray[0], tertiary: red[70] },
    success: { primary: green[60], secondary: green[10], tertiary: green[70] },
    warning: { primary: '#B33A00', tertiary: orange[60] },
    brand: { gold: gold[30], teal: teal[60] }
  },
  border: {
    active: { primary: gray[20], secondary: '#E1E5EA', tertiary: gray[80], quaternary: red[70] },
    inactive: { primary: '#DFE3E8', secondary: '#DFE3E8', tertiary: '#DFE3E8' },
    neutral: { primary: gray[40], secondary: gray[20] },
    static: { primary: gray[0], secondary: gray[90] },
    pressed: { primary: gray[50] },
    focus: { primary: blue[50] },
    error: { primary: red[60], tertiary: red[70] },
    success: { primary: green[60], tertiary: green[70] },
    warning: { primary: orange[50], tertiary: orange[60] },
    brand: { blue: blue[60], orange: orange[50], red: red[60], teal: teal[60] }
  },
  icon: {
    active: { primary: gray[90], secondary: gray[50], tertiary: gray[0] },
    inactive: { primary: gray[40], secondary: gray[40], tertiary: gray[40] },
    neutral: { primary: gray[50] },
    static: { primary: gray[0], secondary: gray[90] },
    error: { primary: red[60], tertiary: red[70] },
    success: { primary: green[60], tertiary: green[70] },
    warning: { primary: orange[50], tertiary: orange[60] },
    brand: { gold: gold[30], green: green[60], red: red[60], sbo: '#0C59BC', teal: teal[60] }
  }
}
