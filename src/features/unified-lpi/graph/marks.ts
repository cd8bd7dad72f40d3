import { Palette } from '@vimble/tokens/Palette'
import { GraphLegends } from '../enums'
import type { FlagName } from './chartData'

/** An ad product or a price change that is marked in the graph, the legend and the popover. */
export type Mark = FlagName | typeof GraphLegends.PriceChanged | typeof GraphLegends.ZephraBoostRepost

export const PRICE_CHANGED_COLOR = Palette.orange[50]

/** Common colour of all ad products, for apps that don't show them separately. */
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

/** Ad products that are marked by a line. Promoted days are marked by a band instead. */
export const lineMarks: FlagName[] = ['zephra', 'zephraPro', 'featured', 'boost', 'plumora', 'repost']

export const isMark = (name: string): name is Mark => Object.hasOwn(markColors, name)

/** Returns a mark's entry in the legend. For apps that don't show ad products separately, these share one entry. */
export const legendOf = (mark: Mark, hasSeparateProducts: boolean): Mark =>
  !hasSeparateProducts && lineMarks.some(name => name === mark) ? GraphLegends.ZephraBoostRepost : mark
