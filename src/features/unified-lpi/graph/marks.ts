import { Palette } from '@vimble/tokens/Palette'
import { GraphLegends } from '../enums'
import type { FlagName } from './chartData'

/** An event that is marked on its day, in the legend and in the popover. */
export type Mark = FlagName | typeof GraphLegends.PriceChanged | typeof GraphLegends.ZephraBoostRepost

export const PRICE_CHANGED_COLOR = Palette.orange[50]

/** A single colour for all products, if the flavour doesn't distinguish them. */
const combinedColor = Palette.purple[50]

export const markColors: Record<Mark, string> = {
  zephra: Palette.purple[50],
  zephraPro: Palette.purple[70],
  featured: Palette.teal[50],
  repost: Palette.green[50],
  promoted: Palette.gold[30],
  boost: Palette.red[50],
  plumora: Palette.gray[50],
  [GraphLegends.PriceChanged]: PRICE_CHANGED_COLOR,
  [GraphLegends.ZephraBoostRepost]: combinedColor
}

/** Products marked by a line. Promoted days have a band instead. */
export const lineMarks: FlagName[] = ['zephra', 'zephraPro', 'featured', 'boost', 'plumora', 'repost']

export const isMark = (name: string): name is Mark => Object.hasOwn(markColors, name)

/** Returns the legend's entry for a mark. */
export const legendOf = (mark: Mark, hasSeparateProducts: boolean): Mark =>
  !hasSeparateProducts && lineMarks.some(name => name === mark) ? GraphLegends.ZephraBoostRepost : mark
