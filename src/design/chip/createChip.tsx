import { StyleSheet, type ViewStyle } from 'react-native'
import { formatLabel } from '../badge/formatLabel'
import { createFamilyContext } from '../foundation/createFamilyContext'
import type { Foundation } from '../foundation/createFoundation'
import { selectedProps } from '../foundation/selectedProps'
import { DefaultSurfaceForeground } from '../surface/DefaultSurfaceForeground'
import { joinStyles } from '../surface/joinStyles'
import type { PressableSurfaceProps } from '../surface/SurfaceProps'
import type { TextProps } from '../text/createText'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { borderColor, surfaceColor, textColor } from './colorRules'

interface ChipState {
  /** Whether the chip is selected. The screen has to update this when the chip is pressed. */
  active?: boolean
  disabled?: boolean
}

type ChipLook = 'backgroundColor' | 'foregroundColor' | 'borderColor' | 'borderRadius' | 'borderWidth'

export interface ChipProps extends Omit<PressableSurfaceProps, 'disabled' | ChipLook>, ChipState {}

const BORDER_WIDTH = 1
// Kept small, because rows of chips are close together, and their touch targets must not overlap.
const hitSlop = { top: 4, bottom: 4 }

const row = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: '100%',
    paddingVertical: spacing('x2', BORDER_WIDTH),
    paddingHorizontal: spacing('x4', BORDER_WIDTH),
    gap: spacing('x1')
  })
)

// Chips without a handler aren't buttons.
const readOnly = { role: undefined, tabIndex: -1 } as const

export function createChip({ useVimble, Surface, Text }: Foundation) {
  const [ChipProvider, useChip] = createFamilyContext<ChipState>("Component must be wrapped within Vimble's Chip")

  const ChipComponent = ({ active, disabled, style, ...rest }: ChipProps) => (
    <ChipProvider active={active} disabled={disabled}>
      <Surface.Pressable
        hitSlop={hitSlop}
        {...selectedProps(active)}
        {...(rest.onPress ? undefined : readOnly)}
        {...rest}
        style={joinStyles(row(useVimble()), style)}
        foregroundColor={DefaultSurfaceForeground}
        backgroundColor={state => surfaceColor(state, active)}
        borderColor={state => borderColor(state, active)}
        borderRadius="full"
        borderWidth={BORDER_WIDTH}
        disabled={disabled}
      />
    </ChipProvider>
  )

  function ChipText({ children, ...rest }: TextProps) {
    const { active, disabled } = useChip()
    return (
      <Text typography="body/xs" color={textColor(disabled, active)} style={styles.label} {...rest}>
        {formatLabel(children)}
      </Text>
    )
  }
  ChipText.displayName = 'Chip.Text'

  const Chip = withStaticProperties(ChipComponent, { Text: ChipText, useChip, displayName: 'Chip' })
  return { Chip, ChipComponent, useChip }
}

const styles = StyleSheet.create({ label: { flexShrink: 1 } })
