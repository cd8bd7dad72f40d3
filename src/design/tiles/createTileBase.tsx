import { View, type ViewStyle } from 'react-native'
import type { createBadgeSmall } from '../badge/createBadgeSmall'
import type { Foundation } from '../foundation/createFoundation'
import { choiceBorder } from '../selection/choiceRules'
import { pressedOverlay } from '../selection/rowRules'
import {
  DEFAULT_ICON_SIZE,
  TILES_BORDER_SELECTED,
  TILES_BORDER_UNSELECTED,
  TILES_ICON_SIZE,
  TILES_MIN_HEIGHT,
  TILES_MIN_WIDTH,
  TILES_WIDTH
} from '../selection/sizes'
import { type PressableState, usePressableState } from '../surface/pressableState'
import type { ControlProps, PressableSurfaceProps } from '../surface/SurfaceProps'
import { themedStyle } from '../theme/themedStyle'
import type { ColorToken, RadiusToken } from '../theme/tokenPaths'
import type { Vimble } from '../theme/Vimble'

export interface TileProps
  extends ControlProps<'backgroundColor' | 'borderColor' | 'borderWidth' | 'borderRadius' | 'foregroundColor'> {}

export interface TileDifferences {
  /**
   * Draws the border in a separate layer, so that a selected tile keeps its padding. Framed tiles also show an overlay
   * while pressed.
   */
  framed?: boolean
  /** Takes the corner radius of framed tiles from the theme. */
  themedCorners?: boolean
}

const widthOf = (checked: boolean) => (checked ? TILES_BORDER_SELECTED : TILES_BORDER_UNSELECTED)

const layout = themedStyle(
  ({ spacing }: Vimble, extraBorder: number): ViewStyle => ({
    width: TILES_WIDTH,
    minWidth: TILES_MIN_WIDTH,
    minHeight: TILES_MIN_HEIGHT,
    padding: spacing('x4', extraBorder)
  })
)

const frame = themedStyle(
  ({ color, borderRadius }: Vimble, radius: RadiusToken, border: ColorToken, borderWidth: number): ViewStyle => ({
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    pointerEvents: 'none',
    borderColor: color(border),
    borderRadius: borderRadius(radius),
    borderWidth
  })
)

function fill({ disabled, hovered }: PressableState, checked: boolean, framed: boolean): ColorToken | undefined {
  if (disabled && checked) return 'fill/inactive/primary'
  if (!hovered) return checked ? 'fill/hover/secondary' : undefined
  if (framed) return checked ? 'fill/hover/primaryBlack' : 'fill/hover/secondaryBlack'
  return checked ? 'fill/hover/primary' : 'fill/hover/secondary'
}

/** Creates the hooks and settings that single-select and multi-select tiles share. */
export function createTileBase(
  foundation: Foundation,
  { BadgeSmall }: Pick<ReturnType<typeof createBadgeSmall>, 'BadgeSmall'>,
  { framed = false, themedCorners = false }: TileDifferences = {}
) {
  const { useVimble } = foundation

  /** Returns the props and state of a tile, and the layer with its border, which belongs below the content. */
  function useTile({ style, ...rest }: TileProps & Pick<PressableSurfaceProps, 'onPress'>, checked: boolean) {
    const vimble = useVimble()
    const corners = themedCorners ? vimble.selectionTileBorderRadius() : 'medium'
    const radius = framed ? corners : 'small'
    const border = framed
      ? { foregroundColor: pressedOverlay }
      : { borderWidth: widthOf(checked), borderColor: (state: PressableState) => choiceBorder({ state, checked }) }
    const { props, state } = usePressableState({
      ...rest,
      ...border,
      borderRadius: radius,
      backgroundColor: state => fill(state, checked, framed),
      style: [layout(vimble, !framed && checked ? 1 : 0), style]
    })
    return {
      props,
      state,
      frame: framed ? <View style={frame(vimble, radius, choiceBorder({ state, checked }), widthOf(checked))} /> : null
    }
  }

  return { ...foundation, BadgeSmall, framed, useTile, defaultIconSize: framed ? TILES_ICON_SIZE : DEFAULT_ICON_SIZE }
}

export type TileBase = ReturnType<typeof createTileBase>
