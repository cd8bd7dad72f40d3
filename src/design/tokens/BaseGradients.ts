import { Palette } from './Palette'

const { red, green, orange, blue, purple, teal, gold, transparent } = Palette
const clearBlack = 'rgba(0,0,0,0)'
const clearWhite = 'rgba(255,255,255,0)'

export const BaseGradients = {
  single: {
    red: [red[50], red[70]],
    green: [green[50], green[70]],
    orange: [orange[50], orange[70]],
    blue: [blue[50], blue[70]],
    purple: [purple[50], purple[70]],
    teal: [teal[60], teal[70]]
  },
  double: {
    redOrange: [red[50], orange[40]],
    blueTeal: [blue[50], green[50]],
    greenTeal: [green[50], teal[60]],
    goldOrange: [gold[30], orange[40]],
    redPurple: [red[50], purple[50]],
    greenBlue: [green[50], blue[50]]
  },
  transparency: {
    black: { down: [transparent.black[30], clearBlack], up: [clearBlack, transparent.black[30]] },
    white: { down: [transparent.white[30], clearWhite], up: [clearWhite, transparent.white[30]] }
  }
}
