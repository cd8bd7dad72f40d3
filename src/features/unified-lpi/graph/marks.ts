import { Palette } from '@vimble/tokens/Palette'
import { GraphLegends } from '../enums'
import type { FlagName } from './chartData'

/** What may have happened on a day, as the legend and the popover name it. */
export type Mark = FlagName | typeof GraphLegends.PriceChanged | typeof GraphLegends.ZephraBoostRepost

export const PRICE_CHANGED_COLOR = Palette.orange[50]

/** Where the flavour does not tell the products apart, these are one. */
const joined = Palette.purple[50]

export const markColors: Record<Mark, string> = {
  zephra: Palette.purple[50],
  zephraPro: Palette.purple[70],
  featured: Palette.teal[50],
  repost: Palette.green[50],
  promoted: Palette.gold[30],
  boost: Palette.red[50],
  plumora: Palette.gray[50],
  [GraphLegends.PriceChanged]: PRICE_CHANGED_COLOR,
  [GraphLegends.ZephraBoostRepost]: joined
}

/** Promoted days are a band instead. */
export const lineMarks: FlagName[] = ['zephra', 'zephraPro', 'featured', 'boost', 'plumora', 'repost']

export const isMark = (name: string): name is Mark => Object.hasOwn(markColors, name)

/** The legend's kind for a mark. */
export const legendOf = (mark: Mark, areProductsApart: boolean): Mark =>
  !areProductsApart && lineMarks.some(name => name === mark) ? GraphLegends.ZephraBoostRepost : mark
