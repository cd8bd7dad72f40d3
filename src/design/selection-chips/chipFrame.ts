import type { StyleProp, ViewStyle } from 'react-native'
import { choiceBorder } from '../selection/choiceRules'
import { BORDER_WIDTH, CHIP_MIN_WIDTH } from '../selection/sizes'
import type { PressableState } from '../surface/pressableState'
import type { PressableSurfaceProps } from '../surface/SurfaceProps'
import { themedStyle } from '../theme/themedStyle'
import type { ColorToken } from '../theme/tokenPaths'
import type { Vimble } from '../theme/Vimble'

const layout = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: CHIP_MIN_WIDTH,
    maxWidth: '100%',
    paddingHorizontal: spacing('x3'),
    paddingVertical: spacing('x2'),
    gap: spacing('x2')
  })
)

/** Returns the border and layout of a chip. The screen's style overrides the layout. */
export const chipFrame = (vimble: Vimble, style: StyleProp<ViewStyle>) => ({
  borderWidth: BORDER_WIDTH,
  borderRadius: vimble.selectionControlsChipsBorderRadius() ?? 'small',
  style: [layout(vimble), style]
})

function fill({ disabled, hovered }: PressableState, checked: boolean): ColorToken | undefined {
  if (disabled && checked) return 'fill/inactive/primary'
  if (hovered) return checked ? 'fill/hover/primary' : 'fill/hover/secondary'
  return checked ? 'fill/hover/secondary' : undefined
}

export const chipColors = (checked: boolean): Pick<PressableSurfaceProps, 'backgroundColor' | 'borderColor'> => ({
  backgroundColor: state => fill(state, checked),
  borderColor: state => choiceBorder({ state, checked })
})

/** Makes a chip's touch target higher than the chip, so that it is easier to press. */
export const chipHitSlop = { top: 3, bottom: 3 }
