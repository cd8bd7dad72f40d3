/*
 * Turns slash-separated token paths into the values of one theme. Each lookup is bound to one part
 * of the theme when the object is created, so callers pass only the path within that part. The
 * radius of a component comes back as a token name, which borderRadius then turns into a number.
 * The variant is only reported and has no influence on the values.
 */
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

/**
 * The constant and the type share a name, so ThemeVariant.Dark works as a value and ThemeVariant
 * as the union of the three names.
 */
export const ThemeVariant = { Light: 'Light', Dark: 'Dark', HighContrast: 'HighContrast' } as const
export type ThemeVariant = (typeof ThemeVariant)[keyof typeof ThemeVariant]

/** Returns the value of a token, and undefined without a token. */
interface Lookup<Token extends string, Value> {
  /**
   * The order of the overloads matters: a definite token matches this one and gives a plain Value,
   * while an optional or empty one falls through to the next, whose result may be undefined.
   */
  (path: Token): Value
  (path?: Token | ''): Value | undefined
}

/**
 * The cast supplies the Value type, as findProperty returns unknown. A path forced past the type
 * checker still gives undefined if the tree lacks it.
 */
const lookup = <Token extends string, Value>(tree: object) =>
  ((path?: string) => (path ? findProperty(tree, path) : path)) as Lookup<Token, Value>

/** Resolves token paths to the values of a theme. The methods also work when destructured. */
export class Vimble {
  /**
   * Names the class instead of using this, so it can also be passed around on its own.
   */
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

  /**
   * These methods return a token such as 'full', not points, so pass the result to borderRadius.
   * They are arrow functions to keep their this when destructured.
   */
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

  // Only set by the listing-creation package's themes.
  selectionControlsChipsBorderRadius = () => this.theme.selectionControls?.chipsBorderRadius
  /**
   * An undefined result can go straight into borderRadius, which returns it unchanged.
   */
  selectionControlsCheckboxBorderRadius = () => this.theme.selectionControls?.checkboxBorderRadius
  segmentContainerBorderRadius = () => this.theme.segment?.containerBorderRadius
  segmentItemBorderRadius = () => this.theme.segment?.itemBorderRadius
  segmentIndicatorBorderRadius = () => this.theme.segment?.indicatorBorderRadius

  /** Returns a spacing step in points, minus an amount such as the border width. */
  spacing = (path: SpacingToken, subtract = 0) => {
    // A step of 8 with 1 to subtract gives 7. A step of 0 or an unknown one gives 0 with nothing
    // subtracted, so a border can't make it negative.
    const step = findProperty(this.theme.dimension.spacing, path)
    return step ? Number(step) - subtract : 0
  }

  /**
   * The cast hides the undefined that an unknown path gives, so callers depend on the token type
   * for a valid path.
   */
  typography = (path: TypographyToken) => findProperty(this.theme.typography, path) as TypeStyle
}
