import { inBrowser } from './inBrowser'

/** Makes a scroll view without buttons focusable. Otherwise, browsers can't scroll it by keyboard. */
export const scrolledByKeys = inBrowser({ tabIndex: 0 })
