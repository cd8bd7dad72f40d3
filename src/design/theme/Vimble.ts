import type { Shadow } from '../tokens/BaseElevation'
import type { TypeStyle } from '../tokens/createTextStyle'
import { findProperty } from './findProperty'
import { BaseTheme, type Theme } from './Theme'
import type {
  BreakpointToken,
  ColorToken,
  ElevationToken,
  GradientToken,
  RadiusToken,
  SpacingToken,
  TypographyToken
} from './tokenPaths'

export const ThemeVariant = { Light: 'Light', Dark: 'Dark', HighContrast: 'HighContrast' } as const
export type ThemeVariant = (typeof ThemeVariant)[keyof typeof ThemeVariant]

/** Looks a token up; without a token there is nothing to look up. */
interface Lookup<Token extends string, Value> {
  (path: Token): Value
  (path?: Token | ''): Value | undefined
}

const lookup = <Token extends string, Value>(tree: object) =>
  ((path?: string) => (path ? findProperty(tree, path) : path)) as Lookup<Token, Value>

/** Turns token paths into the values of one theme. Its members work on their own, taken off the object. */
export class Vimble {
  static create = (theme: Theme = BaseTheme, variant: ThemeVariant = ThemeVariant.Light) => new Vimble(theme, variant)

  readonly color: Lookup<ColorToken, string>
  readonly gradient: Lookup<GradientToken, string[]>
  readonly elevation: Lookup<ElevationToken, Shadow>
  readonly borderRadius: Lookup<RadiusToken, number>
  readonly breakpoint: Lookup<BreakpointToken, number>

  constructor(
    readonly theme: Theme,
    readonly variant: ThemeVariant
  ) {
    this.color = lookup(theme.colors)
    this.gradient = lookup(theme.gradients)
    this.elevation = lookup(theme.elevation)
    this.borderRadius = lookup(theme.shape.borderRadius)
    this.breakpoint = lookup(theme.dimension.breakpoint)
  }

  themeVariant = () => this.variant

  buttonsBorderRadius = () => this.theme.buttons.borderRadius
  alertsBorderRadius = () => this.theme.alerts.borderRadius
  cardBorderRadius = () => this.theme.card.borderRadius
  chipsBorderRadius = () => this.theme.chips.borderRadius
  toastBorderRadius = () => this.theme.toast.borderRadius
  placeholderBorderRadius = () => this.theme.placeholder.borderRadius
  popoverBorderRadius = () => this.theme.popover.borderRadius
  calendarBorderRadius = () => this.theme.calendar.borderRadius
  tabContainerBorderRadius = () => this.theme.tabContainer.borderRadius
  tabControlBorderRadius = () => this.theme.tabControl.borderRadius
  formsBorderRadius = () => this.theme.forms.borderRadius
  selectionTileBorderRadius = () => this.theme.selectionTile.borderRadius
  badgeBorderRadius = () => this.theme.badge.borderRadius
  chartsBorderRadius = () => this.theme.charts.borderRadius

  // Only the listing-creation package's themes settle these.
  selectionControlsChipsBorderRadius = () => this.theme.selectionControls?.chipsBorderRadius
  selectionControlsCheckboxBorderRadius = () => this.theme.selectionControls?.checkboxBorderRadius
  segmentContainerBorderRadius = () => this.theme.segment?.containerBorderRadius
  segmentItemBorderRadius = () => this.theme.segment?.itemBorderRadius
  segmentIndicatorBorderRadius = () => this.theme.segment?.indicatorBorderRadius

  /** A step in points, less an amount such as the border that shares the space. */
  spacing = (path: SpacingToken, subtract = 0) => {
    const step = findProperty(this.theme.dimension.spacing, path)
    return step ? Number(step) - subtract : 0
  }

  typography = (path: TypographyToken) => findProperty(this.theme.typography, path) as TypeStyle
}
